namespace Tovana.Contents.Logic.LC402;

/// <summary>Three things on a table jump into a cart. The child finds out what else belongs in there.</summary>
public sealed class CartStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float PopSeconds = 0.3f, LeastSeconds = 0.6f;

    public PushedCart cart = null!;

    /// <summary>What jumps in by itself.</summary>
    public Node[] goods = [];

    public string hi = "", told = "", question = "", smile = "";

    private ParticleSystem _clear = null!;

    Node IShowsOnCard.OnCard => cart.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        _clear = Node.Effect(Particles.Clear);
        cart.Hide();
        foreach (var thing in goods)
        {
            thing.IsSwitchedOn = false;
            OnlyShown.Add(thing, LC402_SoundKey.in_cart);
        }
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
            await Pause(1);
        var greeting = Say(hi);
        await LayOut();
        await Roll();
        await greeting;
        await Load();
        BeginTask(question);
        await ShowChoices(LC402_SoundKey.mo523_01_smalldrop);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC402_SoundKey.ld401_03_fail);
        choice.SayNo();
        Act("wrong");
        await Say(reasons[choice]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC402_SoundKey.mn509_01_clear);
        HideOthers(choice);
        await TakeIn(choice);
        _clear.PlayOnce(choice.Position);
        Act("clear");
        await Explain(smile, [.. goods, choice]);
        var away = Roll();
        // The last one is still on its way while the stars fall.
        if (!IsLastStage)
            await away;
    }

    private async Task LayOut()
    {
        foreach (var thing in goods)
        {
            SoundLoader.PlaySfxFromKey(LC402_SoundKey.ld405_01_pop);
            thing.PopUp(PopSeconds);
            await Pause(PopSeconds);
        }
    }

    /// <summary>They jump one after the other, as their names are said.</summary>
    private async Task Load()
    {
        Act("greeting");
        var seconds = SoundLoader.PlayFromKey(told) / goods.Length;
        var last = Task.CompletedTask;
        foreach (var thing in goods)
        {
            last = TakeIn(thing);
            await Pause(MathF.Max(seconds, LeastSeconds));
        }
        await last;
    }

    private Task Roll()
    {
        SoundLoader.PlaySfxFromKey(LC402_SoundKey.lc402_04_cart);
        return cart.Roll();
    }

    private Task TakeIn(Node thing)
    {
        SoundLoader.PlaySfxFromKey(LC402_SoundKey.whoosh01_02);
        return cart.TakeIn(thing);
    }

    private void Act(string animation) => cart.Pusher.State.PlayOnce(animation);
}
