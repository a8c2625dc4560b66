namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The friend who leads through a round of the curriculum.</summary>
public static class CurriculumFriends
{
    public static SkeletonData Of(string? character) => character switch
    {
        CurriculumCharacterType.MINI => Cast.Vezo,
        CurriculumCharacterType.ZERODAVI => Cast.Zerodavi,
        CurriculumCharacterType.DOZO => Cast.Dozo,
        CurriculumCharacterType.VEZEZ => Cast.Vezez,
        CurriculumCharacterType.FOX => Cast.Dodu,
        CurriculumCharacterType.LARVA => Cast.Veziz,
        _ => Cast.Bimo,
    };
}
