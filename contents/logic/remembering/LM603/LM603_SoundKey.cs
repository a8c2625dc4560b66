namespace Tovana.Contents.Logic.LM603.Data;

public static partial class LM603_SoundKey
{
    /// <summary>Its name.</summary>
    public static string food(Filling filling) => filling switch
    {
        Filling.Cheese => foodCheese,
        Filling.Ham => foodHam,
        Filling.Lettuce => foodLettuce,
        _ => foodTomato,
    };

    /// <summary>It is in the sandwich, but something else comes before it.</summary>
    public static string later(Filling filling) => filling switch
    {
        Filling.Cheese => laterCheese,
        Filling.Ham => laterHam,
        Filling.Lettuce => laterLettuce,
        _ => laterTomato,
    };

    /// <summary>It lies on the bread already.</summary>
    public static string there(Filling filling) => filling switch
    {
        Filling.Cheese => thereCheese,
        Filling.Ham => thereHam,
        Filling.Lettuce => thereLettuce,
        _ => thereTomato,
    };

    /// <summary>It isn't in the sandwich.</summary>
    public static string missing(Filling filling) => filling switch
    {
        Filling.Cheese => noCheese,
        Filling.Ham => noHam,
        Filling.Lettuce => noLettuce,
        _ => noTomato,
    };
}
