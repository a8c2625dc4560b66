namespace Tovana.Contents.Exp.E0361;

/// <summary>One step of the recipe: a picture, in which one thing will move when it is whole.</summary>
/// <param name="Line">The key of what is to be done.</param>
/// <param name="Still">The picture without that thing.</param>
/// <param name="Thing">What moves.</param>
/// <param name="At">Its middle.</param>
/// <param name="Turn">How far it is turned, in degrees.</param>
/// <param name="Move">Lets it move.</param>
/// <param name="Loose">Which of the six pieces the wind takes.</param>
public sealed record RecipeStep(string Line, Picture Still, Picture Thing, Vector2 At, float Height, float Turn, Action<Node> Move, params int[] Loose)
{
    /// <summary>The whole picture.</summary>
    public Picture Whole { get; } = Picture.Draw($"whole {Still.Name}", Still.Size.X, Still.Size.Y, p =>
    {
        Still.Draw(p);
        p.At(Craft.Turned(At.X, At.Y, Turn), p => p.Draw(Thing, Rect.Around(default, Thing.Size * (Height / Thing.Size.Y))));
    });
}
