namespace Tovana.Contents.Exp.E2061;

/// <summary>Now the child is the guest, and orders a cake on the telephone: it says which one, or touches it.</summary>
public sealed class E2061_Stage4 : FennikExpStage
{
    private static readonly string[] s_strawberry = ["strawberry cake please", "a strawberry cake please", "strawberry cake", "strawberry please", "strawberry"];
    private static readonly string[] s_chocolate = ["chocolate cake please", "a chocolate cake please", "chocolate cake", "chocolate please", "chocolate"];

    public SpokenChoice record = null!;

    /// <summary>Vezez at his telephone.</summary>
    public SkeletonRenderer callAnim = null!;

    public static SpokenPhrases Orders => new([.. s_strawberry, .. s_chocolate]);

    /// <summary>What the cards say.</summary>
    public static (string Strawberry, string Chocolate) Cards => (s_strawberry[0], s_chocolate[0]);

    protected override Func<Storyboard> FirstFilm => CafeStory.IsHungry;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E2061_SoundKey.BGM001);
        callAnim.State.PlayOnce("talk");
        GiveTask(E2061_SoundKey.WhichCake);
        var order = await record.Answer(Visit);
        CloseTurn();
        Hit();
        record.Hide();
        SoundLoader.PlaySfxFromKey(E2061_SoundKey.e2061_call);
        callAnim.State.PlayOnce("correct");
        var isStrawberry = s_strawberry.Contains(order);
        await Say(isStrawberry ? E2061_SoundKey.OneStrawberryCake : E2061_SoundKey.OneChocolateCake);
        await PlayVideo_1(isStrawberry ? CafeStory.BringsStrawberry : CafeStory.BringsChocolate);
        CompleteStage();
    }
}
