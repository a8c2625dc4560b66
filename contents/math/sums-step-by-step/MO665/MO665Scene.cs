using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO665;

/// <summary>A robot washes dirt off a clock tower, a cloud for each sum: something is taken from 10 or from 20, which fall into two.</summary>
public sealed class MO665Scene : KeypadGameScene
{
    private const int OfEachKind = 3;
    private const float TowerX = 540;

    protected override void Build()
    {
        var (town, robot) = (Backdrops.Park.In(Season.Spring), Cast.Of(Guests.LookOf("robot") with { Name = "robot who washes", Shirt = Colors.Blue }));
        var game = Begin(Color.Rgb(0x4FA3C7), town).Share;
        var (ten, twenty) = (AddQuestions<FennikMinusMathType11>(game, 1.1f), AddQuestions<FennikMinusMathType12>(game, 1.1f));
        game.mathTypeStageCountPairs =
        [
            new(_ => ten, OfEachKind, static (asked, _) => MinusMathType_1_1(asked)),
            new(_ => twenty, OfEachKind, static (asked, _) => MinusMathType_1_2(asked)),
        ];
        game.correctCountForSuccess = 4;

        var intro = AddIntro<MO665_Intro>(game, town, MO665_SoundKey.kr_mo665_na7_01, MO665_SoundKey.kr_mo665_na_01);
        intro.Node.Picture(ClockTower.Tower, new(TowerX, 0), 1080, order: 5);
        intro.anim = intro.Node.Figure(robot, new(-330, -400), order: 10);
        intro.talkAnim = intro.Node.Picture(Pictures.Get("droplet").InBubble(), new(-170, 210), 230, order: 20).Node;
        intro.enemyAnim = [.. ClockTower.Places.Where(static (_, i) => i % 2 == 0).Select(place => intro.Node.Figure(ClockTower.Dirt, place + new Vector2(TowerX, 0), order: 10))];
        intro.beamAnim = [.. intro.enemyAnim.Select(_ => WaterJet.Add(intro.Node, "", ""))];

        var side = AddWay<MO665_MiniMap>(game, ClockTower.Tower, robot, 0.6f, new Vector2(0, -520));
        side.backLine = MO665_SoundKey.DirtyAgain;
        side.enemyAnim = [.. ClockTower.Places.Select(place => side.Node.Figure(ClockTower.Dirt, place, order: 65))];
        side.beamAnim = WaterJet.Add(side.Node, MO665_SoundKey.mn540_06_shipstart_02, MO665_SoundKey.c0261_03_explode, 0.7f);

        var result = AddResult<MO665_Result>(game, town);
        foreach (var root in new[] { result.clearRoot, result.failRoot })
            root.Picture(ClockTower.Tower, new(TowerX, 0), 1080, order: 5);
        result.clearAnim = [(result.clearRoot.Figure(robot, new(-100, -400), order: 10), "Success")];
        result.openBoxEffect = result.clearRoot.Effect(Particles.Sparkle, at: new(TowerX, 100));
        result.resultPlace = new(-100, 330);
        result.failRoot.Figure(robot, new(-510, -400), order: 10).State.Set(0, "sad", loop: true);
        (result.side, result.beamAnim) = (side, WaterJet.Add(result.clearRoot, MO665_SoundKey.mn540_06_shipstart_02, MO665_SoundKey.c0261_03_explode));
        (result.clearEnemies, result.failEnemies) = (Dirt(result.clearRoot), Dirt(result.failRoot));
        result.clearNarration = static count => count switch { 6 => MO665_SoundKey.kr_mo665_na7_07, 5 => MO665_SoundKey.kr_mo665_na7_09, _ => MO665_SoundKey.kr_mo665_na7_10 };
        result.failNarration = static count => count == 3 ? MO665_SoundKey.kr_mo665_na7_11 : MO665_SoundKey.kr_mo665_na7_13;
        result.farewell = MO665_SoundKey.kr_mo665_na7_08;

        static SkeletonRenderer[] Dirt(Node root) => [.. ClockTower.Places.Reverse().Select(place => root.Figure(ClockTower.Dirt, place + new Vector2(TowerX, 0), order: 10))];
    }
}
