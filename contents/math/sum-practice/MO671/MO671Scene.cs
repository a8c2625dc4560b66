namespace Tovana.Contents.Math.MO671;

/// <summary>Dozo runs over hurdles while the child solves 16 sums, some in a row and some in columns.</summary>
public sealed class MO671Scene : WalkScene
{
    private static readonly Backdrop s_park = Backdrops.Playground.In(Season.Spring);

    private static readonly SumSounds s_sounds = new()
    {
        Start = MO671_SoundKey.stageStart,
        FollowsDigit = true,
        Right = [MO671_SoundKey.success_0, MO671_SoundKey.success_keypad],
        Wrong = [MO671_SoundKey.fail],
        Shown = MO671_SoundKey.fail_result,
        Solved = MO671_SoundKey.stage_success,
        SolvedLines = [MO671_SoundKey.narr_4, MO671_SoundKey.narr_4_1, MO671_SoundKey.narr_4_2, MO671_SoundKey.narr_4_3],
        Failed = MO671_SoundKey.stage_fail,
        FailedLines = [MO671_SoundKey.narr_5, MO671_SoundKey.narr_5_1],
        LastFailedLines = [MO671_SoundKey.narr_5],
        TellsFirst = true,
    };

    protected override void Build()
    {
        var game = Begin(new MO671_DataManager(SumKinds.All, 4, 2, 2, 4, 2, 2), s_sounds, Colors.Blue, s_park, RunningTrack.Way, Cast.Dozo);
        (game.intro.hello, game.intro.goodbye, game.intro.task) = (MO671_SoundKey.narr_0, MO671_SoundKey.narr_2, MO671_SoundKey.narr_1);
        (game.intro.smilesFirst, game.intro.turnsFor) = (true, 0.3f);
        (game.stageGameController.jumpSound, game.stageGameController.bumpSound) = (MO671_SoundKey.poing, MO671_SoundKey.fail_keypad);
        (game.stageGameController.goesOn, game.stageGameController.secondsToBump) = (true, 0.5f);
        game.stageGameController.AddReward(Particles.Sparkle);
        game.correctCountForSuccess = 11;
        game.keyPad.slideSeconds = game.topUI.slideSeconds = 0.5f;
        game.topUI.startTrail = new(405, -100);
        game.result.clearNarration = static count => count switch { > 14 => MO671_SoundKey.narr_6, > 12 => MO671_SoundKey.narr_7, _ => MO671_SoundKey.narr_8 };
        game.result.failNarration = static count => count < 6 ? MO671_SoundKey.narr_11 : MO671_SoundKey.narr_10;
        ((WalkResult)game.result).tellsAtOnce = true;
        (game.result.farewell, game.result.question) = (MO671_SoundKey.narr_9, MO671_SoundKey.narr_12);
        (game.result.again, game.result.goodbye, game.result.touched) = (MO671_SoundKey.narr_13, MO671_SoundKey.narr_14, MO671_SoundKey.success_0);
    }

    protected override MO671_Intro AddIntro(MO671_ShareData game) => game.Node.Add<MO671_Greeting>();
}
