namespace Tovana.Contents.Coding.C0264;

/// <summary>A cutter or a bowl that has a place in one of the rows.</summary>
public sealed class C0264_Stage01Item : LoosePiece
{
    public EItemType itemType;

    /// <summary>Shines when the tool is counted.</summary>
    public SpriteRenderer highlight = null!;

    /// <summary>The key of what is said when it is brought to another row.</summary>
    public string whereItHangs = "";

    public enum EItemType
    {
        Star,
        Heart,
        Bowl,
    }

    public void Light()
    {
        highlight.Enabled = true;
        Node.Pulse(1.2f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        highlight.Enabled = false;
    }
}
