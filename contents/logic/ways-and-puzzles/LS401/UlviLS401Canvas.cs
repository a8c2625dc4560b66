namespace Tovana.Contents.Logic.LS401;

/// <summary>The fruit on its board, first whole and then in two halves.</summary>
public sealed class UlviLS401Canvas : Component
{
    private const float MoveSeconds = 1, OpenSeconds = 0.6f, Away = 1500, Gap = 95, Tilt = 9, HopHeight = 300, PieceSize = 0.15f;

    public Fruit fruit = null!;
    public Node whole = null!, upper = null!, lower = null!;
    public ParticleSystem juice = null!;

    private Vector3 _place;

    /// <summary>The fruit rolls in.</summary>
    public void Begin()
    {
        Node.MoveLocalTo(_place, MoveSeconds).Ease(Ease.OutQuad);
        whole.TurnLocalTo(0, MoveSeconds).From(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI)).Ease(Ease.OutQuad);
    }

    /// <summary>Falls open along the line, and shows its inside.</summary>
    public void CutAnimation()
    {
        whole.IsSwitchedOn = false;
        upper.IsSwitchedOn = lower.IsSwitchedOn = true;
        juice.Play();
        upper.MoveLocalTo(new Vector3(20, Gap, 0), OpenSeconds).Ease(Ease.OutBack);
        upper.TurnLocalTo(-Tilt, OpenSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Both halves hop into the bowl.</summary>
    public void Leave(Vector3 bowl)
    {
        foreach (var half in new[] { upper, lower })
        {
            half.JumpTo(bowl, HopHeight, MoveSeconds);
            half.ScaleTo(PieceSize, MoveSeconds).OnComplete(() => half.IsSwitchedOn = false);
        }
    }

    protected override void OnCreate()
    {
        upper.IsSwitchedOn = lower.IsSwitchedOn = false;
        _place = Node.LocalPosition;
        Node.LocalPosition = _place with { X = Away };
    }
}
