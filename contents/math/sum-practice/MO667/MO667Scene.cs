namespace Tovana.Contents.Math.MO667;

/// <summary>Vezo bakes: each right digit of 20 sums in columns finishes a cake.</summary>
public sealed class MO667Scene : DigitSumScene
{
    private const float Feet = -320;

    private static readonly SumSounds s_sounds = new()
    {
        Asked = MO667_SoundKey.stage_start,
        Right = [MO667_SoundKey.success_keypade],
        Wrong = [MO667_SoundKey.fail, MO667_SoundKey.fail_keypade],
        Shown = MO667_SoundKey.fail_result,
        Solved = MO667_SoundKey.success_particle,
        SolvedLines = [MO667_SoundKey.narr_4, MO667_SoundKey.narr_4_1, MO667_SoundKey.narr_4_2, MO667_SoundKey.narr_4_3],
        Failed = MO667_SoundKey.fail_particle,
        FailedLines = [MO667_SoundKey.narr_5, MO667_SoundKey.narr_5_1, MO667_SoundKey.narr_5_2],
        LastFailedLines = [MO667_SoundKey.narr_5_2],
    };

    protected override void Build()
    {
        var game = Begin<MO667_ShareData>(new MO671_DataManager(SumKinds.All, 5, 5, 5, 5), s_sounds, Colors.Purple);
        game.kitchen = Backdrops.Kitchen.AddTo(game.board).FadesInto(Daytime.Evening);
        game.miniSpine = game.board.Figure(Cast.Vezo, new(0, Feet), 1.8f, order: 10);
        game.board.Picture(Bakery.Counter, new(0, -400), order: 30);
        game.box = game.board.Picture(Bakery.Box, new(MO667_ShareData.BoxX, -148), 200, order: 35).Node;
        game.correctCountForSuccess = 14;
        game.keyPad.slideSeconds = game.topUI.slideSeconds = 0.5f;
        game.topUI.startTrail = new(MO667_ShareData.BakerX, -60);

        var result = AddResult<MO667_Result>(game, Backdrops.Kitchen.At(Daytime.Evening));
        // Two rows of stars stand above his head, and beside the X.
        result.resultPlace = new(-80, 400);
        result.miniSpine = result.clearRoot.Figure(Cast.Vezo, new(-470, Feet), 1.5f, order: 10);
        result.failRoot.Figure(Cast.Vezo, new(-470, Feet), 1.5f, order: 10).State.Set(0, "sad", loop: true);
        result.failRoot.Picture(Bakery.Cake(CakeLook.Wobbly, isRed: true), new(470, -175), 190, order: 35);
        foreach (var root in new[] { result.clearRoot, result.failRoot })
            root.Picture(Bakery.Counter, new(0, -400), order: 30);
        result.clearNarration = static count => count switch { > 17 => MO667_SoundKey.narr_6, > 15 => MO667_SoundKey.narr_7, _ => MO667_SoundKey.narr_8 };
        result.failNarration = static count => count < 8 ? MO667_SoundKey.narr_10 : MO667_SoundKey.narr_9;
        (result.question, result.again, result.goodbye) = (MO667_SoundKey.narr_11, MO667_SoundKey.narr_13, MO667_SoundKey.narr_12);
    }
}
