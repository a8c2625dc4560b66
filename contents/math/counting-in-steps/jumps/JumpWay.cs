namespace Tovana.Contents.Math.Jumps;

/// <summary>Builds the row of stones, with a box at its end.</summary>
/// <param name="First">The number of the first stone.</param>
/// <param name="Last">The number of the last one.</param>
/// <param name="Step">How far each jump is.</param>
/// <param name="Apart">The distance from stone to stone.</param>
/// <param name="Stones">The colour of those on which one lands, and that of the others.</param>
public sealed record JumpWay(int First, int Last, int Step, float Apart, (Color Landing, Color Others) Stones)
{
    private const float ToBox = 620, Height = -210;

    /// <summary>A present in this colour.</summary>
    public static SkeletonData Present(Color color) => Rigs.Opener(Things.Gift(color), Things.Gift(color, isOpen: true));

    /// <summary>How wide it is, with its box.</summary>
    public float Width => ((Last - First) * Apart) + ToBox;

    /// <param name="world">What it stands in; it may go on in the next stage.</param>
    /// <param name="start">Where the first stone is.</param>
    /// <param name="goal">What waits at the end.</param>
    public void AddTo(JumpStage stage, Node world, float start, SkeletonRenderer character, SkeletonData goal, float goalHeight = 300)
    {
        stage.step = Step;
        stage.allButton = [.. Enumerable.Range(First, Last - First + 1).Select(number =>
            JumpPoint.Add(world, number, new(start + ((number - First) * Apart), Height), Apart * 0.92f, (number - First) % Step == 0 ? Stones.Landing : Stones.Others))];
        stage.character = character;
        stage.piece = character.Node.GetOrAdd<LoosePiece>();
        stage.giftBox = world.Figure(goal, new(start + Width, Height - 30), height: goalHeight, order: 8);
        stage.jumpLine = new Node("jumps", world).Add<HopLine>(line =>
        {
            (line.Hopper, line.Words, line.Color) = (character.Node, _ => $"+{Step}", Color.Rgb(0xFF8A3C));
            line.Places = [.. stage.allButton.Where((_, i) => i % Step == 0).Select(static point => new Vector2(point.Landing.X, point.Landing.Y))];
        });
        stage.clearParticle = stage.Node.Effect(Particles.Confetti);
    }
}
