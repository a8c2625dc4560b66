namespace Tovana.Contents.Logic.LS402;

/// <summary>An animal that swims in, loses its colours, gets them back, and swims on.</summary>
public sealed class LS402Viewer : Component
{
    private const float SwimSeconds = 2.667f, PaleSeconds = 1.2f, TurnSeconds = 0.6f, LeaveSeconds = 1, Away = 1500, JoySeconds = 0.3f, Lower = 70;

    /// <summary>The animal with as much of its colours as it has, over the same without them.</summary>
    public SkeletonRenderer coloured = null!;
    public LS402Pale grey = null!;

    public ParticleSystem fishBubble = null!;

    /// <summary>Whether it comes from the right.</summary>
    public bool reverseInOut;

    private Vector3 _place;

    /// <summary>How much is left of the colours with which it came.</summary>
    private float _left = 1;

    private float Side => reverseInOut ? -1 : 1;

    public void Begin()
    {
        Act("swim", loop: true);
        Node.MoveLocalTo(_place, SwimSeconds).Ease(Ease.OutQuad).OnComplete(() =>
        {
            fishBubble.Stop();
            Act("idle", loop: true);
            Tween.Value(() => _left, left => _left = left, 0, PaleSeconds).On(this);
        });
    }

    /// <summary>The colours come with the line.</summary>
    public void Paint(float progress) => coloured.Color = Color.White.WithAlpha(MathF.Max(_left, progress));

    public void Cheer()
    {
        grey.Enabled = false;
        Act("correct", loop: true);
        // Large as it is, it would jump into the stars above.
        Node.MoveLocalTo(_place - new Vector3(0, Lower, 0), JoySeconds);
    }

    public void Leave()
    {
        fishBubble.Play();
        Act("swim", loop: true);
        Node.MoveLocalXTo(Away * Side, LeaveSeconds).Ease(Ease.InQuad).After(TurnSeconds);
    }

    protected override void OnCreate()
    {
        _place = Node.LocalPosition;
        Node.LocalPosition = _place with { X = -Away * Side };
        Node.LocalScale = new(Side, 1, 1);
        Paint(0);
    }

    private void Act(string animation, bool loop) => coloured.State.Set(0, animation, loop);
}
