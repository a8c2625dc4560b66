namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A spot that is rubbed away with a tool.</summary>
public sealed class MM413_RubQuiz : MM413_Quiz
{
    private const float BackSeconds = 0.6f;

    public Rubbing rubbing = null!;

    /// <summary>What is seen of the dirt; it shrinks and fades.</summary>
    public SpriteRenderer dirt = null!;
    public LoosePiece tool = null!;

    /// <summary>The key of what is heard while it is rubbed.</summary>
    public string soundKey = "";

    private int _heard;

    public override IEnumerable<Node> Waiting => [tool.Node];

    protected override void OnCreate()
    {
        tool.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
        rubbing.Rubbed += () =>
        {
            if (rubbing.Strokes != _heard)
                SoundLoader.PlaySfxFromKey(soundKey);
            _heard = rubbing.Strokes;
            Show(1 - rubbing.Progress);
        };
        rubbing.Finished += Clean;
    }

    protected override void Scatter()
    {
        rubbing.StartOver();
        Tween.Between(0, 1, BackSeconds, Show).On(dirt.Node);
    }

    private void Show(float share)
    {
        dirt.Node.LocalScale = new(0.6f + (0.4f * share));
        dirt.Node.ExSetAlpha(share);
    }
}
