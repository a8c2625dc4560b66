namespace Tovana.Contents.Exp.E0461;

/// <summary>An animal in the barn: it hops, pecks or looks up, and calls.</summary>
public sealed class E0461_SpineInteractionObject : E0461_InteractionObject
{
    private static readonly string[] s_acts = ["correct", "surprise", "greeting"];

    public override Task React(CancellationToken token) => Wait.Seconds(Node.Get<FarmAnimal>()!.Answer(Game.Random.Pick(s_acts)), token);
}
