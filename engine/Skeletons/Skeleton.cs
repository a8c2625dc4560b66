namespace Tovana.Engine;

/// <summary>One figure: the present pose of its bones, and what its slots show.</summary>
public sealed class Skeleton : IColored
{
    /// <summary>The seconds in which somebody turns round, and how wide it still is in the middle of that.</summary>
    private const float TurnSeconds = 0.16f, Narrowest = 0.7f;

    private readonly BonePose[] _pose;
    private readonly List<Slot> _slots;
    private readonly Matrix3x2[] _places;
    private BonePose[]? _pushes, _stirs;
    private bool _isStale = true;

    /// <summary>Whether it was on show already, so that one sees how it turns.</summary>
    private bool _isSeen;

    /// <summary>How far it has turned round: from -1, where it still shows its old side, to 1.</summary>
    private float _turned = 1;

    public Skeleton(SkeletonData data)
    {
        Data = data;
        _pose = new BonePose[data.Bones.Count];
        _places = new Matrix3x2[data.Bones.Count];
        _slots = [.. data.Slots.Select(static slot => new Slot(slot))];
        Skin = data.DefaultSkin;
        SetToSetupPose();
    }

    public SkeletonData Data { get; }

    /// <summary>The slots from the back.</summary>
    public IReadOnlyList<Slot> Slots => _slots;

    public Skin Skin { get; private set; }

    /// <summary>
    /// Lies over the skin and is asked first: the mood of a face. It stays when the figure is dressed anew, and what the figure holds and
    /// wears stays when this changes.
    /// </summary>
    public Skin? Overlay
    {
        get;
        set
        {
            var before = field;
            field = value;
            foreach (var slot in _slots)
                slot.Renew(name => Find(slot.Data.Name, name, before), name => Find(slot.Data.Name, name));
        }
    }

    public Color Color { get; set; } = Color.White;

    /// <summary>-1 shows the figure the other way round. Whoever is seen already turns there.</summary>
    public float ScaleX
    {
        get;
        set
        {
            if (_isSeen && field * value < 0)
                _turned = -_turned;
            field = value;
        }
    } = 1;

    /// <summary>From 0 to 1: by how much of a movement it is ahead of others who do the same, so that no two blink or breathe together.</summary>
    internal float Beat { get; set; }

    /// <summary>Whether its time stands still: then it keeps its eyes open, though it stopped in the middle of a blink.</summary>
    internal bool Rests { get; set; }

    /// <summary>Whether the animations still have to say how it looks after what was set.</summary>
    internal bool IsPoseDue { get; set; } = true;

    internal Span<BonePose> Pose
    {
        get
        {
            _isStale = true;
            return _pose;
        }
    }

    public void SetToSetupPose()
    {
        for (var i = 0; i < _pose.Length; i++)
            Pose[i] = Data.Bones[i].Rest;
        SetSlotsToSetupPose();
    }

    public void SetSlotsToSetupPose()
    {
        IsPoseDue = true;
        foreach (var slot in _slots)
            slot.SetUp(Find(slot.Data.Name, slot.Data.Attachment));
    }

    /// <summary>Dresses the figure in a skin; what it lacks comes from the default one. False when nothing could be made of the name.</summary>
    public bool SetSkin(string name)
    {
        if ((Data.Skins.Find(skin => skin.Name == name) ?? Data.ResolveSkin?.Invoke(name)) is not { } found)
            return false;
        SetSkin(found);
        return true;
    }

    /// <summary>Dresses the figure in a skin of its own: one that a child has painted.</summary>
    public void SetSkin(Skin skin)
    {
        Skin = skin;
        SetSlotsToSetupPose();
    }

    public Slot? FindSlot(string name) => _slots.Find(slot => slot.Data.Name == name);

    /// <summary>
    /// Puts an attachment of the skin into a slot; null empties it. An unknown slot is added in front, where its name says;
    /// an unknown attachment is made when the figure can.
    /// </summary>
    public void SetAttachment(string slot, string? attachment)
    {
        var shown = Find(slot, attachment) ?? (attachment is null ? null : Data.ResolveAttachment?.Invoke(slot, attachment));
        var found = FindSlot(slot);
        if (found is null && shown is not null && Data.FindNearestBone(slot) is var bone and >= 0)
            _slots.Add(found = new Slot(new SlotData(slot, bone, null)));
        if (found is not null)
            found.Attachment = shown;
    }

    /// <summary>Where a bone is, seen from the figure's root.</summary>
    public Matrix3x2 PlaceOf(int bone)
    {
        if (_isStale)
            Place();
        return _places[bone];
    }

    /// <summary>Moves a bone beside what its animation says: by a way, a turn and a size.</summary>
    internal void Push(int bone, BonePose push)
    {
        if (_pushes is null)
        {
            _pushes = new BonePose[_pose.Length];
            Array.Fill(_pushes, new BonePose(0, 0));
        }
        _pushes[bone] = push;
        _isStale = true;
    }

    /// <summary>
    /// Moves a bone a little beside all that animations and code say of it: who speaks nods, who listens looks there. Null leaves that as it was.
    /// </summary>
    public void Stir(int bone, float? x = null, float? y = null, float? turn = null)
    {
        if (_stirs is null)
        {
            _stirs = new BonePose[_pose.Length];
            Array.Fill(_stirs, new BonePose(0, 0));
        }
        var before = _stirs[bone];
        _stirs[bone] = before with { X = x ?? before.X, Y = y ?? before.Y, Turn = turn ?? before.Turn };
        _isStale |= _stirs[bone] != before;
    }

    /// <summary>Turns on to the side that it was told to show.</summary>
    internal void TurnOn(float seconds) => (_isSeen, _turned) = (true, MathF.Min(1, _turned + (2 * seconds / TurnSeconds)));

    /// <summary>Shows the side that it was told to show at once, until it is seen again.</summary>
    internal void EndTurn() => (_isSeen, _turned) = (false, 1);

    internal void BeginFrame()
    {
        foreach (var slot in _slots)
            slot.BeginFrame();
    }

    internal void ForgetAnimations()
    {
        foreach (var slot in _slots)
            slot.Forget();
    }

    internal void Animate(int slot, string? attachment) => _slots[slot].Animate(Find(_slots[slot].Data.Name, attachment));

    private Attachment? Find(string slot, string? attachment) => Find(slot, attachment, Overlay);

    private Attachment? Find(string slot, string? attachment, Skin? overlay) =>
        attachment is null ? null : overlay?.Find(slot, attachment) ?? Skin.Find(slot, attachment) ?? Data.DefaultSkin.Find(slot, attachment);

    /// <summary>Draws the figure around its root. When it fades, it does so as one thing.</summary>
    public void Draw(Painter painter, Color tint, float size = 1)
    {
        tint *= Color;
        if (tint.A <= 0)
            return;
        var before = painter.Tint;
        using var saved = painter.Save();
        if (tint.A < 1)
            painter.Fade(tint.A);
        painter.Canvas.Scale(ScaleX * size * Width, size);
        DrawParts(painter, tint.WithAlpha(1), edges: true);
        painter.Tint = before;
    }

    internal void DrawParts(Painter painter, Color tint, bool edges = false)
    {
        foreach (var slot in _slots)
        {
            if (slot.Attachment is not { } attachment || slot.Color.A <= 0 || (attachment is Edge && !edges))
                continue;
            painter.Tint = tint * slot.Color;
            attachment.Draw(painter, this, slot.Data.Bone);
        }
    }

    /// <summary>While it turns it is a little narrower: one who looks out of the picture is never seen from its edge.</summary>
    private float Width => _turned >= 1 ? 1 : MathF.CopySign(float.Lerp(Narrowest, 1, MathF.Abs(_turned)), _turned);

    private void Place()
    {
        _isStale = false;
        // Parents come before their children.
        for (var i = 0; i < _places.Length; i++)
        {
            var parent = Data.Bones[i].Parent;
            var pose = _stirs is null ? _pose[i] : _pose[i].Pushed(_stirs[i]);
            var own = (_pushes is null ? pose : pose.Pushed(_pushes[i])).Matrix;
            _places[i] = parent < 0 ? own : own * _places[parent];
        }
    }
}
