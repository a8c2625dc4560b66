namespace Tovana.Engine;

/// <summary>What a figure shows in one slot now. Set by code, it stays until an animation says otherwise or the set-up is restored.</summary>
public sealed class Slot(SlotData data) : IColored
{
    private Attachment? _attachment;
    private Color _color = Color.White;
    private Author _dressed, _colored;

    /// <summary>Who spoke last. What code said after the animations of a frame stands for that frame.</summary>
    private enum Author { SetUp, Animation, Code, CodeSince }

    public SlotData Data { get; } = data;

    public Attachment? Attachment { get => _attachment; set => (_attachment, _dressed) = (value, Author.CodeSince); }

    public Color Color { get => _color; set => (_color, _colored) = (value, Author.CodeSince); }

    /// <summary>Whether code has said what it shows, not the set-up or an animation.</summary>
    public bool IsDressedByCode => _dressed is Author.Code or Author.CodeSince;

    /// <summary>What it carries when nobody says otherwise.</summary>
    internal Attachment? Rest { get; private set; }

    /// <summary>Takes back what code has said: the set-up and the animations hold again.</summary>
    public void Undress() => (_attachment, _dressed) = (Rest, Author.SetUp);

    internal void SetUp(Attachment? attachment)
    {
        (_attachment, _color, Rest) = (attachment, Color.White, attachment);
        _dressed = _colored = Author.SetUp;
    }

    /// <summary>Shows what the skins have now for the names it shows; what they never had stays.</summary>
    internal void Renew(Func<string, Attachment?> before, Func<string, Attachment?> now)
    {
        (_attachment, Rest) = (Renewed(_attachment), Renewed(Rest));

        Attachment? Renewed(Attachment? one) => one is not null && ReferenceEquals(before(one.Name), one) ? now(one.Name) : one;
    }

    /// <summary>The animations of a new frame may change what code set before.</summary>
    internal void BeginFrame()
    {
        if (_dressed == Author.CodeSince)
            _dressed = Author.Code;
        if (_colored == Author.CodeSince)
            _colored = Author.Code;
    }

    /// <summary>Takes back what animations said, so that it goes with them.</summary>
    internal void Forget()
    {
        if (_dressed == Author.Animation)
            (_attachment, _dressed) = (Rest, Author.SetUp);
        if (_colored == Author.Animation)
            (_color, _colored) = (_color.WithAlpha(1), Author.SetUp);
    }

    internal void Animate(Attachment? attachment)
    {
        if (_dressed != Author.CodeSince)
            (_attachment, _dressed) = (attachment, Author.Animation);
    }

    internal void Animate(float alpha)
    {
        if (_colored != Author.CodeSince)
            (_color, _colored) = (_color.WithAlpha(alpha), Author.Animation);
    }
}
