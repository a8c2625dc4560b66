using Tovana.Contents.Math.MO665;
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO678;

/// <summary>A robot turns into a fire engine and puts out campfires, one for each sum that goes back over ten.</summary>
public sealed class MO678Scene : KeypadGameScene
{
    private const int Questions = 8;
    private const float Ground = -400;

    /// <summary>Where fires still burn at the end, the first ones in front.</summary>
    private static readonly Vector2[] s_lastFires = [.. Enumerable.Range(0, 8).Select(static i => new Vector2(675 - (i % 4 * 95) - (i / 4 * 40), Ground + 10 + (i / 4 * 120)))];

    protected override void Build()
    {
        var (forest, look) = (Backdrops.Mountainside.At(Daytime.Evening), Cast.Of(Guests.LookOf("robot") with { Name = "robot of the fire brigade", Shirt = Colors.Yellow }));
        var game = Begin(Color.Rgb(0xE0683F), forest).Share;
        var split = AddQuestions<FennikMinusMathType12>(game, 1.1f);
        game.mathTypeStageCountPairs = [new(_ => split, Questions, static (asked, _) => MinusMathType_1_3(asked))];
        game.correctCountForSuccess = 6;

        var intro = AddIntro<MO678_Intro>(game, forest, MO678_SoundKey.kr_mo678_na_01, MO678_SoundKey.kr_mo678_na_02);
        foreach (var place in new Vector2[] { new(250, -360), new(480, -280), new(640, -400) })
            intro.Node.Figure(FireHill.Fire, place, size: 1.3f, order: 5);
        intro.robot = MO678_Robot.Add(intro.Node, look, new(-480, Ground));
        intro.anim = intro.robot.Figure;
        intro.talkAnim = intro.robot.Node.Picture(Pictures.Get("droplet").InBubble(), new(160, 610), 230, order: 20).Node;
        intro.movePoses = [new(-250, Ground), new(-100, Ground - 20), new(-20, Ground)];

        var side = AddWay<MO665_MiniMap>(game, FireHill.Slope, Vehicles.Get("fire engine"), 0.45f, new Vector2(0, -525));
        side.miniAnim.Seat(look);
        side.backLine = MO678_SoundKey.BurnsAgain;
        side.enemyAnim = [.. FireHill.Places.Select(place => side.Node.Figure(FireHill.Fire, place, order: 65))];
        side.beamAnim = WaterJet.Add(side.Node, MO678_SoundKey.mn540_06_shipstart_02, MO678_SoundKey.c0261_03_explode, 0.7f);

        var result = AddResult<MO678_Result>(game, forest);
        result.robot = MO678_Robot.Add(result.clearRoot, look, new(0, Ground));
        result.failRobot = MO678_Robot.Add(result.failRoot, look, new(-580, Ground));
        (result.side, result.beamAnim) = (side, WaterJet.Add(result.clearRoot, MO678_SoundKey.mn540_06_shipstart_02, MO678_SoundKey.c0261_03_explode));
        (result.clearEnemies, result.failEnemies) = (Fires(result.clearRoot), Fires(result.failRoot));
        result.clearNarration = static count => count switch { 8 => MO678_SoundKey.kr_mo678_na_03, 7 => MO678_SoundKey.kr_mo678_na_04, _ => MO678_SoundKey.kr_mo678_na_05 };
        result.failNarration = static count => count >= 4 ? MO678_SoundKey.kr_mo665_na7_11 : MO678_SoundKey.kr_mo665_na7_13;
        (result.farewell, result.question) = (MO678_SoundKey.kr_mo678_na_06, MO678_SoundKey.kr_mo678_na_07);

        static SkeletonRenderer[] Fires(Node root) => [.. s_lastFires.Select((place, i) => root.Figure(FireHill.Fire, place, order: 10 - (i / 4)))];
    }
}
