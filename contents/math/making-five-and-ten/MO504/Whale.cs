namespace Tovana.Contents.Math.MO504;

/// <summary>A whale that swims past far away, again and again.</summary>
public sealed class Whale : Component
{
    private const float OutOfSight = 1468;

    protected override void OnStart() => Swim();

    private void Swim()
    {
        Node.LocalPosition = Node.LocalPosition with { X = -OutOfSight };
        Node.MoveLocalXTo(OutOfSight, Game.Random.Range(16f, 24f)).Ease(Ease.Linear).OnComplete(Swim);
    }
}
