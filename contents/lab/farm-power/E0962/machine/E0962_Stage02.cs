namespace Tovana.Contents.Exp.E0962.Scripts;

/// <summary>
/// The child puts a lump of dung on the belt, and a machine makes three pieces of fuel of it; then once more. While it works one may touch its parts, and
/// bring it more than it needs.
/// </summary>
public sealed class E0962_Stage02 : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const int Lumps = 2, FuelsOfALump = 3, RoomInBox = 8;
    private const float Speed = 190, PoopSize = 0.46f, FuelSize = 0.3f, SpinSeconds = 3, SecondsAfterLine = 0.5f, SecondsBetweenFuels = 1, SecondsToLook = 2, ThrowSeconds = 0.6f, ThrowHeight = 70, HopSeconds = 1, HopHeight = 190, SecondsToNextLump = 4, PartySeconds = 3, FallSeconds = 0.2f;

    /// <summary>How fuel sets out.</summary>
    private static readonly string[] s_starts = ["jump", "surprise"];

    public Belt conveyor1 = null!, conveyor2 = null!;
    public E0962_Stage02_Dryer dryer = null!;
    public E0962_Stage02_Spinner spinner = null!;

    /// <summary>Where dung can be put on the first belt, and where it waits.</summary>
    public DropPlace poopDragArea = null!;
    public Vector2 spawnPosition;
    public Container box = null!;
    public FilmButton confirmButton = null!;
    public ParticleSystem stepParticle = null!, completeParticle = null!;

    private bool _isWorking, _isDrying, _isEnough;
    private int _laid;

    Node? IShowsOnCard.OnCard => dryer.Node;

    bool IShowsOnCard.IsWorthShowing => _isDrying;

    /// <summary>While the machine works there is nothing to do but to look.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isWorking ? [new Move.Wait(1)] : [];

    protected override void OnCreate()
    {
        // More may come, but nobody is asked for it.
        poopDragArea.Wants = _ => _laid < Lumps;
        WhenTouched(dryer.Node, _ => dryer.Try().Forget());
        WhenTouched(spinner.Node, _ => spinner.Try().Forget());
    }

    protected override async Task Run()
    {
        SoundLoader.PlayFromKey(E0962_SoundKey.kr_E0962_pong_01);
        await Work(await LayOnBelt(0), isTold: true);
        Feed().Forget();
        await Wait.Until(() => box.Things.Count >= Lumps * FuelsOfALump, Visit);
        confirmButton.Come();
        SoundLoader.PlayFromKey(E0962_SoundKey.PressTheTick);
        // Whoever waits may have more than six by then.
        await confirmButton.Press(Visit, E0962_SoundKey.PressIt);
        _isEnough = true;
        completeParticle.PlayOnce();
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.mn509_01_clear);
        await Say(E0962_SoundKey.kr_E0962_bi_01);
        await Pause(PartySeconds);
        CompleteStage();
    }

    /// <summary>From now on the next lump comes soon after the last one is in the dryer, as long as the child likes.</summary>
    private async Task Feed()
    {
        for (var lump = 1; !_isEnough; lump++)
        {
            var poop = await LayOnBelt(lump);
            var drying = Wait.Until(() => dryer.Holds(poop), Visit);
            Work(poop, isTold: false).Forget();
            await drying;
            await Pause(SecondsToNextLump);
        }
    }

    /// <summary>The child's turn: the next lump waits, and is put on the belt.</summary>
    /// <param name="lump">Counted from 0.</param>
    private async Task<Dung> LayOnBelt(int lump)
    {
        var kind = Game.Random.Range(0, Dung.Kinds);
        var waiting = Dung.Add(Node, spawnPosition, kind, PoopSize, MachineRoom.PoopOrder);
        var (piece, isLaid) = (waiting.Carried(), false);
        piece.Settled += () => isLaid = true;
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.c0162_02_maptile_02);
        await waiting.Node.PopUp().Finished(Visit);
        var isNeeded = lump < Lumps;
        if (isNeeded)
        {
            OpenTurn(lump == 0 ? E0962_SoundKey.kr_E0962_pong_01 : E0962_SoundKey.kr_E0962_pong_06);
            ShowHow();
        }
        await Wait.Until(() => isLaid, Visit);
        _laid++;
        if (isNeeded)
        {
            Hit();
            NoReactionGuide?.StopDelayGuide();
            _isWorking = true;
        }
        // From here on the machine has it, and takes it along from where it lies; but nothing gets past the dryer.
        var start = poopDragArea.Node.Position;
        var place = start with { X = Math.Clamp(waiting.Node.Position.X, start.X, dryer.Node.Position.X) };
        await waiting.Node.MoveTo(place, FallSeconds).Finished(Visit);
        piece.Leave();
        waiting.Node.Destroy();
        var riding = Dung.Add(conveyor1.Node, default, kind, PoopSize, MachineRoom.RidingOrder);
        riding.Node.Position = place;
        riding.Cry("surprise");
        return riding;
    }

    private async Task Work(Dung poop, bool isTold)
    {
        var ride = Ride(poop.Node, conveyor1, () => poop.Node.Position.X >= dryer.Node.Position.X);
        await Wait.Until(() => dryer.Holds(poop), Visit);
        var told = Tell(E0962_SoundKey.kr_E0962_pong_02);
        await ride;
        _isDrying = true;
        await Task.WhenAll(dryer.Dry(poop, Visit), told);
        _isDrying = false;
        ride = Ride(poop.Node, conveyor1);
        await Wait.Until(() => !dryer.Holds(poop) || ride.IsCompleted, Visit);
        poop.Cry("surprise", isQuiet: isTold);
        if (isTold)
            Puff(poop.Node.Position);
        await Task.WhenAll(ride, Tell(E0962_SoundKey.kr_E0962_pong_03));
        await spinner.Swallow(poop, Visit);
        await spinner.Press(isTold ? SoundLoader.PlayFromKey(E0962_SoundKey.kr_E0962_pong_04) + SecondsAfterLine : SpinSeconds);
        List<Task> ways = [isTold ? AskForMore() : Task.CompletedTask];
        if (isTold)
            Puff(spinner.Hatch);
        for (var i = 0; i < FuelsOfALump; i++)
        {
            ways.Add(MakeFuel(isTold));
            await Pause(SecondsBetweenFuels);
        }
        await Task.WhenAll(ways);
        _isWorking = false;

        Task Tell(string line) => isTold ? Say(line) : Task.CompletedTask;
    }

    /// <summary>Some of the fuel is in the box by then.</summary>
    private async Task AskForMore()
    {
        await Say(E0962_SoundKey.kr_E0962_pong_05);
        await Pause(SecondsToLook);
        await Say(E0962_SoundKey.kr_E0962_pong_06);
    }

    /// <summary>Rides to the end of a belt, or until something is reached.</summary>
    private async Task Ride(Node thing, Belt belt, Func<bool>? until = null)
    {
        belt.Carry(thing);
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.BeltRuns);
        belt.Speed = belt == conveyor1 ? Speed : -Speed;
        await Wait.While(() => belt.Load.Contains(thing) && until?.Invoke() != true, Visit);
        belt.Release(thing);
        if (belt.Load.Count == 0)
            belt.Speed = 0;
    }

    /// <summary>A piece of fuel flies out, rides along, and hops into the box.</summary>
    private async Task MakeFuel(bool isTold)
    {
        var fuel = Dung.Add(conveyor2.Node, default, Game.Random.Range(0, Dung.Kinds), FuelSize, MachineRoom.RidingOrder, DungState.Fuel);
        fuel.Node.Position = spinner.Hatch;
        fuel.Cry(s_starts.ExPick(), isQuiet: isTold);
        await fuel.Node.JumpTo(conveyor2.Node.ToWorld(new Vector3(MachineRoom.LandingX, Belt.Top, 0)), ThrowHeight, ThrowSeconds).Finished(Visit);
        await Ride(fuel.Node, conveyor2);
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.c0161_02_jump.ExPick());
        // It falls between the back and the front of the box.
        fuel.Node.SetParent(box.Node);
        await fuel.Node.JumpTo(box.Node.ToWorld(new Vector3(MachineRoom.InBox(Math.Min(box.Things.Count, RoomInBox - 1)), 0)), HopHeight, HopSeconds).Finished(Visit);
        // It hides the one on which it falls.
        if (box.Things.Count == RoomInBox)
        {
            fuel.Node.Destroy();
            return;
        }
        box.Lay(fuel.Node);
        // All of the first lump has become fuel.
        if (box.Things.Count == FuelsOfALump)
            Puff(fuel.Node.Position);
    }

    /// <summary>One step more is done.</summary>
    private void Puff(Vector3 place)
    {
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.d0262_04_smalldown);
        stepParticle.PlayOnce(place);
    }
}
