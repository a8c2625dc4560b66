namespace Tovana.Contents.Math.SumsToCarry;

/// <summary>The child takes everybody who has a sum to the place with the answer.</summary>
public abstract class SumCarryStage : AskingStage
{
    private const string Back = "mo523_02_back_02_01";

    public CarriedSum[] carried = [];

    /// <summary>Places with numbers.</summary>
    public DropPlace[] places = [];
    public ParticleSystem clear = null!;

    /// <summary>The key of what is heard when somebody is taken.</summary>
    protected abstract string Taken { get; }

    protected override bool CountsSlips => true;

    protected override bool BeginsWithExample => IsFirstStage;

    /// <summary>How often the hand shows at first how it is done, unless the child begins.</summary>
    protected virtual int Examples => 2;

    /// <summary>So long nobody else can be taken when somebody has found its place.</summary>
    protected virtual float ArrivalSeconds => 0;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (IsFirstStage && Examples > 1)
            ShowStep(ShowAgain);
    }

    protected override async Task Run()
    {
        await Arrive();
        GiveTask(task, [.. carried.Select(static one => one.formula.Node), .. places.Select(static place => place.Node)]);
    }

    protected override void OnCreate()
    {
        foreach (var one in carried)
        {
            one.formula.Ask(one.formula.Parts.Count - 1);
            one.piece.StaysWhenWrong = true;
            one.piece.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(Taken);
            one.piece.Dropped += drop => (drop.IsRight ? Land(one, drop.Place!) : Refuse(one, drop.Place)).Forget();
        }
    }

    /// <summary>They come.</summary>
    protected abstract Task Arrive();

    /// <summary>Somebody is let go over its place; ends when it stands there.</summary>
    protected virtual Task JumpDown(CarriedSum one) => Task.CompletedTask;

    /// <summary>Somebody doesn't belong where it was dropped; ends when it is at home again.</summary>
    /// <param name="place">Another place than its own, or one that is taken.</param>
    protected abstract Task SendHome(CarriedSum one, DropPlace place);

    /// <summary>The same for whoever was let go beside all places.</summary>
    protected virtual Task Return(CarriedSum one)
    {
        SoundLoader.PlaySfxFromKey(Back);
        return one.piece.GoHome();
    }

    /// <summary>One of them has found its place; ends when the next may be carried.</summary>
    protected abstract Task Welcome(CarriedSum one, DropPlace place);

    /// <summary>All have found theirs.</summary>
    protected abstract Task Celebrate();

    /// <summary>Whether nobody else has to be carried.</summary>
    protected virtual bool IsOver => Array.TrueForAll(carried, static one => one.piece.Place is not null);

    private async Task ShowAgain(CancellationToken token)
    {
        for (var i = 0; i < Examples; i++)
        {
            await ShowNextMove(token);
            await Wait.Seconds(1, token);
        }
    }

    private async Task Refuse(CarriedSum one, DropPlace? place)
    {
        CloseTurn();
        var needsHelp = Miss();
        await (place is null ? Return(one) : SendHome(one, place));
        ReopenTurn();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task Land(CarriedSum one, DropPlace place)
    {
        CloseTurn();
        Hit();
        await JumpDown(one);
        place.Node.Pulse(1.15f);
        Burst(place.Node);
        one.formula.Show(one.formula.Parts.Count - 1);
        if (!IsOver)
        {
            await GoOn(() => Welcome(one, place), ArrivalSeconds);
            return;
        }
        await Welcome(one, place);
        clear.PlayOnce();
        await Celebrate();
        CompleteStage();
    }
}
