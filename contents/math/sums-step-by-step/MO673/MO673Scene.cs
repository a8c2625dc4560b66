using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO673;

/// <summary>A quiz in which something is taken away over the ten: a balloon rises with each right answer, and sinks with a wrong one.</summary>
public sealed class MO673Scene : KeypadGameScene
{
    private const int Right = 5, Wrong = 6, FirstStep = Wrong - 1;
    private const float Ground = -330, Island = -250;

    protected override void Build()
    {
        var beach = Backdrops.Beach;
        var game = Begin(Color.Rgb(0x58B4DE), Backdrops.Sky).Share;
        var sum = AddQuestions<FennikMinusMathType21>(game);
        sum.secondsOfWrong = 0.5f;
        game.mathTypeStageCountPairs = [new(_ => sum, Right + Wrong - 1, static (asked, _) => MinusMathType_Quiz(asked))];
        game.lastChance = MO673_SoundKey.LastChance;
        (game.correctCountForSuccess, game.wrongCountForFail, game.readySound) = (Right, Wrong, MO673_SoundKey.kr_mo660_na7_43);

        AddIntro(game, beach, Cast.Veziz, new(-1100, Ground), new(-330, Ground), MO673_SoundKey.kr_mo660_na7_42, "");
        game.intro.Node.Ride(OpenVehicles.Balloon(2), new(230, Ground), order: 5);
        var way = AddWay(game, SmallBalloon.Way, Cast.Veziz, 0.42f, new(0, -500), new(0, -470), new(0, 130));
        (way.firstStep, way.moveStepCount) = (FirstStep, FirstStep + Right);
        (way.aheadSound, way.backSound) = (MO673_SoundKey.c0761_cloth3_2, MO673_SoundKey.mm501_walk2_5);
        way.backLine = MO673_SoundKey.Sinks;
        way.miniAnim.Node.Picture(SmallBalloon.Envelope, new(0, 200), 260, order: 65);
        way.miniAnim.Node.Picture(SmallBalloon.Basket, new(0, 26), 80, order: 75);
        AddLand(game, beach, sinking: 40);

        var result = AddResult(game, Backdrops.FloatingIslands);
        result.clearAnim =
        [
            (result.clearRoot.Figure(Cast.Veziz, new(-110, Island), order: 10), "Clear"),
            (result.clearRoot.Figure(Cast.Dodu, new(110, Island), order: 10), "Clear"),
        ];
        result.clearRoot.Ride(OpenVehicles.Balloon(2), new(-540, Island + 20), size: 0.75f, order: 5);
        result.clearRoot.Picture(Pictures.Get("birthday cake"), new(330, Island + 80), 170, order: 10);
        beach.AddTo(result.failRoot);
        result.failRoot.Ride(OpenVehicles.Balloon(2), new(540, Ground), order: 5);
        result.failRoot.Figure(Cast.Veziz, new(-30, Ground), order: 10).State.Set(0, "greeting", loop: true);
        result.clearNarration = static _ => MO673_SoundKey.kr_mo660_na7_45;
        result.failNarration = static _ => MO673_SoundKey.kr_mo660_na7_44;
    }
}
