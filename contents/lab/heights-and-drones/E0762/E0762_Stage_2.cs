namespace Tovana.Contents.Exp.E0762;

/// <summary>The child builds a drone of seven parts, and hears what each of them is for. Then the rotors turn.</summary>
public sealed class E0762_Stage_2 : BuildingStage, IShowsOnCard
{
    private const float MoveSeconds = 1, PaleSeconds = 0.5f, ShutsAfter = 0.8f, ShadowSeconds = 1, RiseSeconds = 3, HoverSeconds = 2, PartySeconds = 4, PinSeconds = 0.5f, LandSeconds = 0.8f, Up = 130, Pale = 0.5f;

    private static readonly Vector3 s_open = new(-70, 0, 0), s_near = new(0, -45, 0), s_landing = new(0, -34, 0);

    /// <summary>What was built before the battery.</summary>
    private static readonly string[] s_others = ["rotor1", "rotor2", "rotor3", "rotor4", "gps", "camera"];

    public SkeletonRenderer miniAnim = null!;

    /// <summary>Lies over the battery, and opens for it.</summary>
    public Node lid = null!;
    public PartPlace battery = null!, gps = null!;

    /// <summary>The holes in the drone whose parts haven't come yet.</summary>
    public Dictionary<PartPlace, Node> holes = [];

    /// <summary>As on a map: it shows where the drone is, as soon as the drone knows that itself.</summary>
    public Node pin = null!;
    public ParticleSystem clearEffect = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    /// <summary>As soon as it is whole.</summary>
    bool IShowsOnCard.IsWorthShowing => !Missing.Any();

    protected override PartSounds Sounds { get; } = new(E0762_SoundKey.waterpop, E0762_SoundKey.down, E0762_SoundKey.wheel, E0762_SoundKey.clear);

    protected override string OtherPlace => E0762_SoundKey.Beside;

    /// <summary>One looks at what has been fitted before the next shadow comes.</summary>
    protected override float BreakSeconds => 1;

    /// <summary>A drone that isn't ready stands still.</summary>
    protected override void Act(string animation) => miniAnim.State.PlayOnce(animation);

    protected override void OnCreate()
    {
        base.OnCreate();
        pin.IsSwitchedOn = miniAnim.Node.IsSwitchedOn = false;
    }

    protected override Task Come()
    {
        Exp_TweenAni.ObjectShowTween(miniAnim.Node);
        return base.Come();
    }

    /// <summary>A part that misses its place flies back.</summary>
    protected override void OnBeside()
    {
        Act("surprise");
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        SoundLoader.PlayFromKeyIfNonePlaying(E0762_SoundKey.Beside);
    }

    protected override async Task Prepare(PartPlace place)
    {
        if (pin.IsSwitchedOn)
            pin.ExFadeActive(false, PinSeconds);
        if (holes.Remove(place, out var hole))
            hole.Destroy();
        if (place == battery)
            await OpenUp(true);
        await base.Prepare(place);
        // One sees what is missing before the part is there.
        await Pause(ShadowSeconds);
    }

    protected override async Task Complete(PartPlace place)
    {
        place.Shine();
        if (place == battery)
            await OpenUp(false);
        if (place != gps)
            return;
        pin.IsSwitchedOn = true;
        pin.PopUp(PinSeconds);
        await pin.MoveLocalTo(pin.LocalPosition + s_landing, LandSeconds).After(PinSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.lid);
    }

    protected override async Task Enjoy()
    {
        hero.State.Set(0, "idle", loop: true);
        await hero.Node.MoveBy(new(0, Up), RiseSeconds).Ease(Ease.InOutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.servoout);
        hero.Node.PunchTurn(8, HoverSeconds, 4);
        await Pause(HoverSeconds);
        await Say(smile);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        clearEffect.PlayOnce();
        miniAnim.State.Set(0, "cheer", loop: true);
        await Pause(PartySeconds);
    }

    /// <summary>The drone comes nearer, all but the room for the battery turns pale, and the lid opens; or the other way round.</summary>
    private async Task OpenUp(bool isOpen)
    {
        if (isOpen)
            await Shift(hero.Node, s_near);
        foreach (var slot in s_others.Select(hero.Skeleton.FindSlot).OfType<Slot>())
            Tween.Value(() => slot.Color, color => slot.Color = color, Color.White.WithAlpha(isOpen ? Pale : 1), PaleSeconds).On(hero);
        var lidMoves = Shift(lid, isOpen ? s_open : -s_open);
        if (!isOpen)
            await Pause(ShutsAfter);
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.lid);
        await lidMoves;
        if (!isOpen)
            await Shift(hero.Node, -s_near);
    }

    private Task Shift(Node thing, Vector3 way) => thing.MoveLocalTo(thing.LocalPosition + way, MoveSeconds).Ease(Ease.InOutSine).Finished(Visit);
}
