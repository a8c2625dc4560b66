/*
 * Puts together a game of eight sums in which a robot climbs a rocket's ladder. Build makes the
 * question boards, lists the kinds of sums that use them, and adds the intro, the way up and the
 * result. The result is an MO663_Result, which needs its figures, effect and passenger set here
 * before it can play the take-off.
 */
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO663;

/// <summary>A robot on the moon climbs to the door of its rocket, a step for each sum: of two numbers, of three, and in columns.</summary>
public sealed class MO663Scene : KeypadGameScene
{
    private const int OfEachKind = 2;

    private static readonly Vector2 s_rocketPlace = new(230, -350);

    protected override void Build()
    {
        var (moon, robot) = (Backdrops.Space, Guests.Get("robot"));
        var game = Begin(Color.Rgb(0x3B2F73), moon).Share;
        // Three boards serve four kinds of sums, as the last two kinds both use the columns.
        var (two, three, columns) = (AddQuestions<FennikPlusMathType_21>(game), AddQuestions<FennikPlusMathType_22>(game, 1.15f), AddQuestions<FennikPlusMathType_23>(game, 1));
        game.mathTypeStageCountPairs =
        [
            new(_ => two, OfEachKind, PlusMathType_2_1, ResultType.Type1, ResultType.Type2),
            new(_ => three, OfEachKind, static (asked, _) => PlusMathType_2_2(asked)),
            new(_ => columns, OfEachKind, static (asked, _) => PlusMathType_2_3(asked)),
            new(_ => columns, OfEachKind, PlusMathType_2_4, ResultType.Type1, ResultType.Type2),
        ];
        // Six of eight. The narrations below follow from it: 8, 7 or 6 when it is reached, and 4
        // or 5 set apart from fewer when it is not.
        game.correctCountForSuccess = 6;

        AddIntro(game, moon, robot, new(-1100, -350), new(-230, -350), MO663_SoundKey.kr_mo663_na7_01, MO663_SoundKey.kr_mo663_na_01);
        game.intro.Node.Figure(Vehicles.Get("moon rocket"), s_rocketPlace, size: 1.3f, order: 5);
        AddWay(game, MoonRocket.Ladder, robot, 0.55f, new(0, -530), new(0, -440), new(0, 190));

        var result = AddResult<MO663_Result>(game, moon);
        var rocket = result.clearRoot.Figure(Vehicles.Get("moon rocket"), s_rocketPlace, size: 0.95f, order: 5);
        // PlayClear takes the robot from index 0 and the rocket from index 1, so this order must
        // stay.
        result.clearAnim = [(result.clearRoot.Figure(robot, new(-230, -350), order: 10), "Idle"), (rocket, "Clear")];
        result.clearEffect = result.clearRoot.Effect(Particles.Puff);
        // The standing robot is switched off during the take-off, and this one is seated in the
        // rocket in its place.
        result.passenger = robot;
        result.failRoot.Figure(robot, new(-510, -350), order: 10).State.Set(0, "sad", loop: true);
        result.failRoot.Figure(Vehicles.Get("moon rocket"), new(510, -350), size: 1.1f, order: 5);
        result.clearNarration = static count => count switch { 8 => MO663_SoundKey.kr_mo663_na7_07, 7 => MO663_SoundKey.kr_mo663_na7_09, _ => MO663_SoundKey.kr_mo663_na7_10 };
        result.failNarration = static count => count >= 4 ? MO663_SoundKey.kr_mo663_na7_11 : MO663_SoundKey.kr_mo663_na7_13;
        result.farewell = MO663_SoundKey.kr_mo663_na7_08;
    }
}
