namespace Tovana.Contents.Exp.E0362;

/// <summary>The finished machine: a belt, two buttons that switch it on and off, and a slider for its speed.</summary>
public sealed class BeltMachine : Component
{
    private const float Slowest = 30, Fastest = 400, Half = 0.5f, Quietest = 0.35f, Loudest = 0.5f, CallSeconds = 0.6f, LightSeconds = 0.5f, GearRadius = 75, HandWay = 140;

    private Node? _loop;
    private Tween? _call;

    public Belt belt = null!;
    public Node onButton = null!, offButton = null!;

    /// <summary>Light up around the buttons.</summary>
    public SpriteRenderer onMark = null!, offMark = null!;
    public Slider slider = null!;

    /// <summary>They show where the machine is slow, and where it is fast: whoever touches one of them has chosen that.</summary>
    public Node snail = null!, rabbit = null!;

    /// <summary>How it hums when it is slow, and when it is fast.</summary>
    public float lowestTone = 1, highestTone = 1.5f;

    /// <summary>Whether the speed can be changed while it runs.</summary>
    public bool canSlide = true;
    /// <summary>Whether its buttons click. Else one only hears how it hums, and how it falls silent.</summary>
    public bool clicks;
    public Node[] gears = [];

    /// <summary>The child chooses a speed. It may still hold the slider.</summary>
    public event Action? SpeedChosen;

    public bool IsOn { get; private set; }

    /// <summary>What hand and robot do to change the speed.</summary>
    public Move ChangeSpeed()
    {
        var handle = slider.Handle!.Node;
        var way = new Vector3(slider.Value < 0.6f ? HandWay : -HandWay, 0, 0);
        return new Move.Drag(handle, () => handle.Position + way);
    }

    /// <summary>The light around one of the buttons comes and goes, until it is pressed.</summary>
    public void CallFor(bool isOn) => _call = (isOn ? onMark : offMark).FadeTo(1, CallSeconds).From(0).BackAndForth();

    public void Switch(bool isOn)
    {
        IsOn = isOn;
        _call?.Kill();
        var (light, other) = isOn ? (onMark, offMark) : (offMark, onMark);
        other.FadeTo(0, 0);
        light.FadeTo(0, LightSeconds).From(1).After(LightSeconds);
        (isOn ? onButton : offButton).Pulse();
        if (clicks)
            SoundLoader.PlaySfxFromKey(isOn ? E0362_SoundKey.conveyoron : E0362_SoundKey.conveyoroff);
        SetSpeed();
    }

    protected override void OnCreate()
    {
        slider.SetSilently(Half);
        foreach (var light in new[] { onMark, offMark })
            light.Color = light.Color.WithAlpha(0);
        // It answers every touch, also one that changes nothing.
        slider.Node.Add<PointerDownTrigger>().Events.Subscribe(_ => Answer()).AddTo(this);
        foreach (var (animal, speed) in new[] { (snail, 0f), (rabbit, 1f) })
            animal.Add<PointerClickTrigger>().Events.Subscribe(_ =>
            {
                Answer();
                if (slider.Interactable)
                    slider.Value = speed;
            }).AddTo(this);
        slider.Changes.Subscribe(_ =>
        {
            SetSpeed();
            SpeedChosen?.Invoke();
        }).AddTo(this);
        SetSpeed();
    }

    protected override void OnUpdate()
    {
        foreach (var gear in gears)
            gear.LocalAngles -= new Vector3(0, 0, float.RadiansToDegrees(belt.Speed * Game.Clock.Step / GearRadius));
    }

    protected override void OnDisable() => Silence();

    protected override void OnDestroy() => Silence();

    private void Answer()
    {
        slider.Handle!.Node.Pulse(1.15f);
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.smalldown);
    }

    private void SetSpeed()
    {
        slider.Interactable = IsOn && canSlide;
        belt.Speed = IsOn ? float.Lerp(Slowest, Fastest, slider.Value) : 0;
        if (!IsOn)
        {
            Silence();
            return;
        }
        _loop ??= SoundLoader.PlaySfxLoopFromKey(E0362_SoundKey.caridle);
        if (_loop?.Get<SoundSource>() is { } sound)
            (sound.Pitch, sound.Volume) = (float.Lerp(lowestTone, highestTone, slider.Value), float.Lerp(Quietest, Loudest, slider.Value));
    }

    /// <summary>It isn't heard any more.</summary>
    public void Silence()
    {
        if (_loop is { IsAlive: true })
            _loop.Destroy();
        _loop = null;
    }
}
