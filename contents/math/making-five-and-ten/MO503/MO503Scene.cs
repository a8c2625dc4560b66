using Tovana.Contents.Math.MO503.Script;
using Tovana.Modules.PairCards;

namespace Tovana.Contents.Math.MO503;

/// <summary>Bimo's fifth birthday. He wants five of everything, and the first game plays itself.</summary>
public class MO503Scene : Lecture
{
    protected const int Answer = 5;

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    public override IEnumerable<string> Sums => Games.SelectMany(static game => game.Sums);

    protected virtual IReadOnlyList<CardGame> Games => field ??=
    [
        new(Backdrops.Room, Cast.Bimo, "balloon", Answer, [1, 3, 2], Colors.Blue, MO503_SoundKey.kr_m_na_44_01),
        new(Backdrops.Kitchen, Cast.Bimo, "candle", Answer, [2, 3, 4], Colors.Pink, MO503_SoundKey.Candles),
        new(Backdrops.Garden.In(Season.Spring), Cast.Bimo, "wrapped-gift", Answer, [1, 2, 4], Colors.Green, MO503_SoundKey.Presents),
        new(Backdrops.Playground, Cast.Bimo, "lollipop", Answer, [1, 3, 2], Colors.Orange, MO503_SoundKey.Lollipops),
        new(Backdrops.NightSky, Cast.Bimo, "star", Answer, [3, 4, 1], Colors.Purple, MO503_SoundKey.Stars),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6E4));
        foreach (var (i, game) in Games.Index())
            scene.Stage<MO503_Stage>(stage =>
            {
                game.AddTo(stage);
                stage.wrong = MO503_SoundKey.kr_m_bi_27_6;
                (stage.isShown, stage.hasStar) = (i == 0, i > 0);
            });
    }
}
