namespace Tovana.Contents.Math.MN656.Scripts;

/// <summary>Its mouth is the sign between two numbers: open to the bigger one, or shut when both are the same.</summary>
public sealed class MN656_Crocodile : Component
{
    private const float RiseSeconds = 1.9f;

    public SpriteRenderer look = null!;

    /// <summary>How far below its place it is hidden; 0 where it just appears.</summary>
    public float depth;

    private float _height;

    /// <summary>Comes out of the water, and waits with its mouth shut.</summary>
    public void PlayIntro()
    {
        Node.PopUp(RiseSeconds, from: 0.5f);
        Node.MoveLocalYTo(_height, RiseSeconds).Ease(Ease.OutBack);
    }

    /// <param name="comparison">Of the left number with the right one.</param>
    public void PlayAppear(int comparison)
    {
        Node.IsSwitchedOn = true;
        var picture = Things.Crocodile(comparison);
        look.Sprite = new Sprite(picture) { PixelsPerUnit = look.Sprite!.PixelsPerUnit };
        Node.Pulse(1.25f);
    }

    protected override void OnCreate()
    {
        _height = Node.LocalPosition.Y;
        Node.LocalPosition -= new Vector3(0, depth, 0);
    }
}
