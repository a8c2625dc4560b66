namespace Tovana.Contents.Logic.LM606.Data;

public static partial class LM606_SoundKey
{
    /// <summary>It lies where it was.</summary>
    public static string there(ToppingEnum topping) => topping switch
    {
        ToppingEnum.Pepperoni => therePepperoni,
        ToppingEnum.Mushroom => thereMushroom,
        ToppingEnum.Tomato => thereTomato,
        ToppingEnum.Olive => thereOlive,
        _ => thereShrimp,
    };

    /// <summary>It was in another place.</summary>
    public static string elsewhere(ToppingEnum topping) => topping switch
    {
        ToppingEnum.Pepperoni => noPepperoni,
        ToppingEnum.Mushroom => noMushroom,
        ToppingEnum.Tomato => noTomato,
        ToppingEnum.Olive => noOlive,
        _ => noShrimp,
    };
}
