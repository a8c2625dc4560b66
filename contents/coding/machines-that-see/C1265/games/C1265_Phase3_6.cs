namespace Tovana.Contents.Coding.C1265;

/// <summary>Three dancers do together what the child says.</summary>
public sealed class C1265_Phase3_6 : C1265_SpokenGame
{
    private const float LookSeconds = 1;

    /// <summary>What can be said, and the move of the dancers then.</summary>
    public static IReadOnlyList<(string Word, string Move, float Moment, Color Color)> Moves { get; } =
        [("jump", "jump", 0.4f, Colors.Blue), ("clap", "clap", 0.4f, Colors.Orange), ("hands up", "correct", 0.75f, Colors.Pink), ("dance", "dance", 0.5f, Colors.Green)];

    public IReadOnlyList<SkeletonRenderer> models = [];

    protected override (string Ask, string Touch, string What) Lines => (C1265_SoundKey.kr_c1265_na3_52, C1265_SoundKey.TouchMove, C1265_SoundKey.kr_c1265_na3_53);

    protected override IReadOnlyList<string> Sentences => [];

    protected override async Task Introduce()
    {
        foreach (var model in models)
            model.State.Set(0, "idle", loop: true);
        await base.Introduce();
        await Say(C1265_SoundKey.kr_c1265_na3_50);
        await Pause(LookSeconds);
        if (choice.IsByTouch)
            return;
        // Whoever would rather touch a picture knows where they are.
        HandGuideUtils.Show(c1265Share.HandGuide, new Move.Tap(choice.ShowButton()))?.SequenceToUniTask(Visit).Forget();
        await Pause(LookSeconds);
    }

    protected override async Task Obey(string word)
    {
        var move = Moves.First(one => one.Word == word).Move;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Beat);
        await Pause(models.Max(model => model.State.PlayOnce(move).Duration));
        await Say(HasPlayed ? "" : C1265_SoundKey.Danced);
    }
}
