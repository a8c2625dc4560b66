namespace Tovana.Stock;

/// <summary>Who speaks a line.</summary>
public enum Speaker
{
    Narrator,
    Bimo,
    Vezez,
    Dozo,
    Zerodavi,
    Vezo,
    Vovev,
    Rudov,
    Dodu,
    Veziz,
    Komi,
    Ziri,
    Vuda,
    Zoder,
    Girl,
    Boy,
    Woman,
    Man,
    Granny,
    Grandpa,
    Santa,
    Sloth,
    Robot,
}
