namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A spot that is rubbed away with a tool.</summary>
public sealed class MM413_RubQuiz : MM413_Quiz
{
    private const float BackSeconds = 0.6f;

    public Rubbing rubbing = null!;

    /// <summary>What is seen of the dirt; it shrinks and fades.</summary>
    public SpriteRenderer dirt = null!;
    public LoosePiece tool = null!;

    /// <summary>The key of what is heard: at each stroke, or as long as the tool is in the child's hand, when it has a motor.</summary>
    public string soundKey = "";
    public bool hasMotor;

    private int _heard;
    private Node? _motor;

    public override IEnumerable<Node> Waiting => [tool.Node];

    protected override void OnCreate()
    {
        tool.OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
            if (!hasMotor)
                return;
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mm413_vaccumon_2);
            _motor = SoundLoader.PlaySfxLoopFromKey(soundKey);
        };
        tool.OnEndDragEvent += (_, _) => SwitchOff();
        SwellFor(tool);
        rubbing.Rubbed += () =>
        {
            if (rubbing.Strokes != _heard && !hasMotor)
                SoundLoader.PlaySfxFromKey(soundKey);
            _heard = rubbing.Strokes;
            Show(1 - rubbing.Progress);
        };
        rubbing.Finished += () =>
        {
            SwitchOff();
            Clean();
        };
    }

    protected override void OnDestroy() => _motor?.Destroy();

    private void SwitchOff()
    {
        if (_motor is null)
            return;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.mm413_vaccumoff_1);
        _motor.Destroy();
        _motor = null;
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
