using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E1961;

/// <summary>Six of eight things fit into the rocket. Air and power have to be among them; the child learns why when it forgets one.</summary>
public sealed class E1961Game2 : FennikExpStage, IKnowsNextMoves
{
    private const int Essentials = 2;
    private const float LookSeconds = 1, JoySeconds = 2, RestSeconds = 1.5f, PackSeconds = 0.5f, TapSeconds = 2;

    private bool _isPressed, _hasSeenNoPower, _hasSeenNoAir;

    /// <summary>In the order of their numbers.</summary>
    public E1961Game2Item[] itemList = [];
    public DropPlace rocket = null!;
    public NumberSign countText = null!;
    public Node completeButton = null!;
    public SkeletonRenderer vezo = null!;
    public ParticleSystem clearEffect = null!;

    private IEnumerable<E1961Game2Item> Packed => rocket.Pieces.Cast<E1961Game2Item>();

    /// <summary>What whoever waits hears again depends on what is packed by now.</summary>
    private string Asked =>
        _hasSeenNoPower && !HasPower ? E1961_SoundKey.Mini21
        : _hasSeenNoAir && !HasAir ? E1961_SoundKey.Mini22
        : IsFull ? WhenFull
        : rocket.Pieces.Count == Essentials ? E1961_SoundKey.Mini13 : E1961_SoundKey.MoreRoom;

    /// <summary>Nobody has to take food along, but everybody hears that there is none.</summary>
    private string WhenFull => HasFood ? E1961_SoundKey.AllIn : E1961_SoundKey.NoFood;

    private bool HasFood => Packed.Any(static item => item.module.GivesFood);

    private bool HasAir => Packed.Any(static item => item.module == MoonModule.Home);

    private bool HasPower => Packed.Any(static item => item.module == MoonModule.SolarPanels);

    private bool IsFull => rocket.Pieces.Count == rocket.Room;

    private bool HasAll => IsFull && HasAir && HasPower;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => HasAll && !_isPressed && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(completeButton)] : [];

    protected override void OnCreate()
    {
        (rocket.Room, rocket.LetsGo) = (PackedModules.Room, true);
        rocket.Wants = piece => piece is E1961Game2Item item && (item.IsEssential || Packed.Count(static other => !other.IsEssential) < rocket.Room - Essentials);
        rocket.Changed += Count;
        completeButton.IsSwitchedOn = false;
        WhenTapped(completeButton, () => _isPressed = true);
        foreach (var item in itemList)
        {
            item.Dropped += drop => Judge(item, drop);
            item.Slipped += static _ => SoundLoader.PlaySfxFromKey(E1961_SoundKey.Down);
            item.Tapped += _ => Take(item);
            item.TapTakesOut = true;
        }
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1961_SoundKey.BGM001);
        foreach (var item in itemList[..Essentials])
            await ShowHowToPack(item);
        GiveTask(E1961_SoundKey.Mini13);
        ShowHow();
        while (true)
        {
            await Wait.Until(() => _isPressed, Visit);
            CloseTurn();
            SoundLoader.PlaySfxFromKey(E1961_SoundKey.SelectTouch);
            if (HasAll)
                break;
            await Explain();
            _isPressed = false;
            ReopenTurn();
        }
        Hit();
        PackedModules.Save(Packed.Select(static item => item.module));
        completeButton.IsSwitchedOn = false;
        await Pause(LookSeconds);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.GameClear);
        vezo.State.PlayOnce("clear");
        await Pause(JoySeconds);
        await Say(HasFood ? E1961_SoundKey.Mini25 : E1961_SoundKey.Sandwiches);
        await Pause(RestSeconds);
        CompleteStage();
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(Asked, token);

    private async Task ShowHowToPack(E1961Game2Item item)
    {
        item.IsTold = true;
        item.Node.Pulse();
        await Pause(SoundLoader.PlayFromKey(item.Line) - TapSeconds);
        if (HandGuideUtils.Click(shareData?.HandGuide, item.Node.ExGetSeenMiddle()) is { } hand)
            await hand.SequenceToUniTask(Visit);
        await SoundLoader.Quiet(Visit);
        item.Settle(rocket);
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.Wheel);
        await Pause(PackSeconds);
    }

    private void Count()
    {
        countText.Text = $"{rocket.Pieces.Count}";
        countText.Node.Pulse();
        if (completeButton.IsSwitchedOn == IsFull)
            return;
        completeButton.IsSwitchedOn = IsFull;
        if (IsFull)
            completeButton.Appear();
    }

    private void Judge(E1961Game2Item item, Drop drop)
    {
        if (drop.IsRight)
            Welcome(item);
        else
            Refuse();
    }

    /// <summary>A tap packs it, too, and the next one takes it out.</summary>
    private void Take(E1961Game2Item item)
    {
        if (!rocket.IsFree)
        {
            Refuse();
            return;
        }
        item.Settle(rocket);
        Welcome(item);
    }

    private void Refuse()
    {
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.Down);
        SoundLoader.PlayFromKey(E1961_SoundKey.Full);
    }

    private void Welcome(E1961Game2Item item)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.Wheel);
        Tell(item).Forget();
    }

    /// <summary>The child can go on packing meanwhile.</summary>
    private async Task Tell(E1961Game2Item item)
    {
        if (!item.IsTold)
        {
            item.IsTold = true;
            vezo.State.PlayOnce("correct");
            await Say(item.Line);
        }
        if (!IsFull || _isPressed || Packed.Last() != item)
            return;
        ReopenTurn();
        await Say(WhenFull);
    }

    /// <summary>A film shows once what it is like without power, or without air; later it is only said.</summary>
    private async Task Explain()
    {
        CountMiss();
        var hasPower = HasPower;
        if (hasPower ? _hasSeenNoAir : _hasSeenNoPower)
        {
            await Say(hasPower ? E1961_SoundKey.Mini22 : E1961_SoundKey.Mini21);
            return;
        }
        (_hasSeenNoAir, _hasSeenNoPower) = (_hasSeenNoAir || hasPower, _hasSeenNoPower || !hasPower);
        await PlayVideo_1(hasPower ? MoonStory.HasNoAir : HasAir ? MoonStory.HasNoPower : MoonStory.HasNoPowerAndNoHouse);
        expShare.EndVideo(0);
        SoundLoader.PlayBgm(E1961_SoundKey.BGM001);
    }
}
