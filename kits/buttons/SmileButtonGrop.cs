namespace Tovana.Modules.Common;

/// <summary>
/// One to three faces to choose from, none of them wrong. The choice is told at once; then the others go to it and vanish, and it is
/// happy twice before all is gone.
/// </summary>
public sealed class SmileButtonGrop : Component
{
    private const float Height = 171, FaceSize = 128, Apart = 172, GatherSeconds = 0.5f, FadeSeconds = 0.2f, ShrinkSeconds = 0.3f;
    private const string Idle = "idle", Select = "clear";
    private static readonly Vector2 s_chosen = new(290, Height);

    /// <summary>The width of the ground for one, two and three faces.</summary>
    public float[] bgSizes = [520, 605, 692];

    private readonly List<(UiRect Place, CanvasGroup Group, SkeletonGraphic Face)> _faces = [];
    private Image _ground = null!;
    private int _turn;

    /// <summary>Told the number of the face that was touched.</summary>
    public Action<int>? SmileSelect { get; set; }

    /// <summary>Whether touches are ignored.</summary>
    public bool SmileTouchCheck { get; private set; } = true;

    /// <summary>Makes a hidden group at the lower edge of a canvas.</summary>
    public static SmileButtonGrop Create(Component canvas, params IReadOnlyList<Picture> faces)
    {
        var ground = canvas.Panel(Color.White, Height / 2, "Smiles").Place(Corner.Bottom, new(0, 130), new(0, Height));
        ground.HasShadow = true;
        var smiles = ground.Node.Add<SmileButtonGrop>(smiles => smiles._ground = ground);
        foreach (var (i, face) in faces.Index())
            smiles.Add(face, i);
        smiles.Hide();
        return smiles;
    }

    /// <summary>Shows all faces, ready for a choice.</summary>
    public void ButtonView()
    {
        _turn++;
        _ground.Rect.Size = new(bgSizes[Math.Clamp(_faces.Count, 1, bgSizes.Length) - 1], Height);
        foreach (var (i, (place, group, face)) in _faces.Index())
        {
            Game.Tweens.Kill(place);
            Game.Tweens.Kill(group);
            place.AnchoredPosition = new((i - ((_faces.Count - 1) / 2f)) * Apart, 0);
            group.Alpha = 1;
            face.State.Set(0, Idle, loop: true);
        }
        SmileTouchCheck = false;
        Exp_TweenAni.ObjectShowTween(Node);
    }

    /// <summary>A face was touched.</summary>
    public void OnTouch_SmileSelect(int touchID)
    {
        if (SmileTouchCheck)
            return;
        SmileTouchCheck = true;
        Celebrate(touchID, ++_turn).Forget();
        SmileSelect?.Invoke(touchID);
    }

    public void Hide()
    {
        _turn++;
        Node.IsSwitchedOn = false;
    }

    private void Add(Picture picture, int index)
    {
        var spot = this.Panel(Color.Clear, name: $"Smile{index + 1}").Place(Corner.Middle, size: new(FaceSize));
        var face = new Node("Face", spot.Node).Add<SkeletonGraphic>(face => (face.Data, face.IsTarget) = (Rigs.Prop(picture, FaceSize), false));
        face.Rect.Pivot = new(0.5f, 0);
        face.Place(Corner.Bottom, size: new(FaceSize));
        spot.TouchButton(() => OnTouch_SmileSelect(index));
        _faces.Add((spot.Rect, spot.Node.Add<CanvasGroup>(), face));
    }

    private async Task Celebrate(int chosen, int turn)
    {
        foreach (var (i, (place, group, _)) in _faces.Index())
        {
            place.MoveTo(Vector2.Zero, GatherSeconds);
            if (i != chosen)
                group.FadeTo(0, FadeSeconds);
        }
        _ground.Rect.SizeTo(s_chosen, GatherSeconds);
        if (!await Goes(GatherSeconds, turn))
            return;
        for (var time = 0; time < 2; time++)
            if (!await Goes(_faces[chosen].Face.State.Set(0, Select).Duration, turn))
                return;
        Node.ScaleTo(0, ShrinkSeconds).Ease(Ease.InBack);
        if (await Goes(ShrinkSeconds, turn))
            Hide();
    }

    /// <summary>Waits; false when the group was hidden or shown anew meanwhile.</summary>
    private async Task<bool> Goes(float seconds, int turn) => !await Wait.Seconds(seconds, Lifetime.Token) && turn == _turn;
}
