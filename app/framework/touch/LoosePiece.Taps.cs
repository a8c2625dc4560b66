using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <content>What a tap does, where that is enough.</content>
public partial class LoosePiece
{
    /// <summary>Whoever touches a place so long after a piece means something else.</summary>
    private const float SecondsToBring = 10;

    /// <summary>When it was touched last, though it has to be carried.</summary>
    private double _stirredAt;

    /// <summary>The place that has just refused it: whoever touches that again means something else.</summary>
    private DropPlace? _refusedBy;

    /// <summary>Told of a tap, for lectures in which that is enough. Letting go of it is none.</summary>
    public event Action<PointerEvent>? Tapped;

    /// <summary>Whether a tap also takes it out of a place that lets it go, as another one has put it in.</summary>
    public bool TapTakesOut { get; set; }

    private bool TapsOut => TapTakesOut && LiesOpen;

    /// <summary>Answers a tap where only carrying leads on. So it does by itself where nobody listens to taps.</summary>
    public void Stir()
    {
        (_stirredAt, _refusedBy) = (Game.Clock.Time, null);
        Gate?.Stir(this);
    }

    /// <summary>The same, and it is heard what it is: its name, say.</summary>
    public void SpeaksWhenTapped(Action speak) => Tapped += _ =>
    {
        Stir();
        speak();
    };

    /// <summary>Whoever has touched it, and then a place, means the same as whoever carries it there. False where no place is.</summary>
    internal bool BringTo(Vector3 finger, Camera camera)
    {
        var pointer = new PointerEvent { PressCamera = camera, PressPosition = camera.WorldToScreen(Node.ExGetSeenMiddle()), Position = camera.WorldToScreen(finger) };
        if (!IsLoose || !CanBeginDrag(pointer) || IsTrembling(pointer) || FindPlaceAt(finger).Place is not { } place
            || place == _refusedBy || Game.Clock.Time > _stirredAt + SecondsToBring)
            return false;
        Bring(pointer, finger, place).Forget();
        return true;
    }

    private async Task Bring(PointerEvent pointer, Vector3 finger, DropPlace place)
    {
        OnBeginDrag(pointer);
        await Node.MoveBy((finger - Node.ExGetSeenMiddle()).AsVector2(), GlideSeconds).Finished(Lifetime.Token);
        OnEndDrag(pointer);
        // Whoever hears that it belongs elsewhere needs to touch only the other place.
        if (!IsGoingHome)
            return;
        (_stirredAt, _refusedBy) = (Game.Clock.Time, place);
        Gate?.Stirring = this;
    }

    public override bool IsOpenFor(PointerTargetKind kind) =>
        kind == PointerTargetKind.Tap ? Tapped is not null && (IsLoose || TapsOut) && IsChildsTurn : base.IsOpenFor(kind);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        // What can't be carried now can still be tapped, and then nothing else tells how far the finger has trembled.
        if (IsDragging || !pointer.IsTap)
            return;
        if (!IsChildsTurn)
            return;
        if (TapsOut)
            TouchSound.With(() => GoHome().Forget());
        if (!IsLoose)
            return;
        StayAtHome();
        Tap(pointer);
    }

    /// <summary>Whether a drag that is over was only the trembling of a finger that taps. Where nobody waits for taps, a short way may also have led to its place.</summary>
    protected virtual bool IsTap(PointerEvent pointer) => !_wasCarried && IsTrembling(pointer) && (Tapped is not null || IsBroughtBack(pointer));

    /// <summary>Whether it is let go where it was taken. Who has thought better of it gives no answer, and nothing has slipped.</summary>
    private bool IsBroughtBack(PointerEvent pointer) => GoesHome && IsTrembling(pointer) && !FindPlace(pointer.WorldPosition, alsoMissed: false).IsRight;

    private static bool IsTrembling(PointerEvent pointer) => Vector2.Distance(pointer.Position, pointer.PressPosition) < Fingertip.Tremble;

    private void Tap(PointerEvent pointer)
    {
        // Whoever has only pulled at it hasn't chosen it.
        if (Tapped is null || !(pointer.IsTap || IsTrembling(pointer)))
        {
            // Something else may listen to taps on the same thing, at least now and then.
            if (CanBeginDrag(pointer) && !(Node.Get<ClickableObject>() is { Enabled: true } touch && touch.CanClick(pointer)))
                Stir();
            return;
        }
        if (Gate is { } gate)
            gate.Chosen = Choice.Tap(Node);
        Tapped?.Invoke(pointer);
    }
}
