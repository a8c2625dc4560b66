namespace Tovana.Contents.Exp.E2061;

/// <summary>Now the child is the guest, and orders a cake on the telephone: it says which one.</summary>
public sealed class E2061_Stage4 : FennikExpStage
{
    private static readonly string[] s_strawberry = ["strawberry cake please", "strawberry cake", "strawberry please", "strawberry"];
    private static readonly string[] s_chocolate = ["chocolate cake please", "chocolate cake", "chocolate please", "chocolate"];

    /// <summary>After so many times that he hasn't understood, he brings a cake that he likes himself.</summary>
    private const int Patience = 2;
    private const float RestSeconds = 0.5f;

    public SpokenChoice record = null!;

    /// <summary>Vezez at his telephone.</summary>
    public SkeletonRenderer callAnim = null!;

    private int _misses;

    public static SpokenPhrases Orders => new([.. s_strawberry, .. s_chocolate]);

    /// <summary>What the cards say.</summary>
    public static (string Strawberry, string Chocolate) Cards => (s_strawberry[0], s_chocolate[0]);

    protected override Func<Storyboard> FirstFilm => CafeStory.IsHungry;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E2061_SoundKey.BGM001);
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        await ChangeScene(() => expShare.EndVideo(0));
        callAnim.State.PlayOnce("talk");
        GiveTask(record.IsByTouch ? E2061_SoundKey.TouchCake : E2061_SoundKey.WhichCake);
        var order = record.Answer(Visit);
        await await Task.WhenAny(order, Wait.Until(() => _misses == Patience, Visit));
        CloseTurn();
        record.Hide();
        var said = order.IsCompleted ? await order : "";
        var isStrawberry = s_strawberry.Contains(said);
        if (said.Length > 0)
            await Accept(isStrawberry ? E2061_SoundKey.OneStrawberryCake : E2061_SoundKey.OneChocolateCake);
        else
        {
            await SoundLoader.Quiet(Visit);
            await Pause(RestSeconds);
        }
        await PlayVideo_1(isStrawberry ? CafeStory.BringsStrawberry : CafeStory.BringsChocolate, isPlayBgm: true);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        record.saysCards = true;
        record.signal = E2061_SoundKey.c0262_01_waterpop;
        record.sentences = ["I'd like {0}", "I want {0}"];
        record.Missed += _ => record.whatKey = ++_misses < Patience ? E2061_SoundKey.kr_E2061_po_01 : E2061_SoundKey.kr_e2061_po_02;
    }

    /// <summary>The microphone may be lost after the question.</summary>
    protected override Task RepeatTask(CancellationToken token) => record.IsByTouch ? Remind(E2061_SoundKey.TouchCake, token) : base.RepeatTask(token);

    private Task Accept(string answer)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(E2061_SoundKey.e2061_call);
        callAnim.State.PlayOnce("correct");
        return Say(answer);
    }
}
