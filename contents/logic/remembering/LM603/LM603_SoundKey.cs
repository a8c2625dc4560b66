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

    /// <summary>It isn't in the sandwich.</summary>
    public static string missing(Filling filling) => filling switch
    {
        Filling.Cheese => noCheese,
        Filling.Ham => noHam,
        Filling.Lettuce => noLettuce,
        _ => noTomato,
    };
}
