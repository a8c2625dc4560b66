namespace Tovana.Contents.Coding.C0264;

/// <summary>A biscuit at the tea party, which waits to be counted.</summary>
public sealed class C0264_Stage04Cookie : Component
{
    /// <summary>Shines when it is counted.</summary>
    public SpriteRenderer highlightImage = null!;

    public bool IsActivated { get; private set; }

    public void Activate()
    {
        IsActivated = highlightImage.Enabled = true;
        Node.Pulse(1.2f);
    }

    protected override void OnCreate() => highlightImage.Enabled = false;
}
