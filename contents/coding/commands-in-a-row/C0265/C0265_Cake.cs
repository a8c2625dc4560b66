namespace Tovana.Contents.Coding.C0265;

/// <summary>A cake whose layers all want the same topping. A wrong one spoils it.</summary>
public sealed class C0265_Cake : Component
{
    public EToppingType toppingType;

    /// <summary>What lies on each layer when it is right, from below.</summary>
    public IReadOnlyList<Node> answerToppings = [];

    /// <summary>The pictures of all toppings, should a wrong one come.</summary>
    public IReadOnlyDictionary<EToppingType, SpriteRenderer> wrongToppings = new Dictionary<EToppingType, SpriteRenderer>();

    private int _answerCount;

    public enum EToppingType
    {
        Blueberry,
        Choco,
        StrawBerry,
    }

    public bool IsCompleted => _answerCount == answerToppings.Count;

    /// <summary>Whether something lies on it that it wanted.</summary>
    public bool IsBegun => _answerCount > 0;

    /// <summary>Whether something lies on it that it didn't want.</summary>
    public bool IsSpoiled => wrongToppings.Values.Any(static wrong => wrong.Node.IsSwitchedOn);

    /// <summary>Where the next topping lands.</summary>
    public Vector3 NextPlace => IsCompleted ? answerToppings[^1].Position + new Vector3(0, (Cakes.LayerHeight + Cakes.ToppingHeight) / 2, 0) : answerToppings[_answerCount].Position;

    /// <summary>Takes a topping. True when it was the right one, and there was room for it.</summary>
    public bool AddTopping(EToppingType topping)
    {
        if (topping == toppingType && !IsCompleted)
        {
            answerToppings[_answerCount].IsSwitchedOn = true;
            answerToppings[_answerCount++].Pulse(1.2f);
            return true;
        }
        var wrong = wrongToppings[topping].Node;
        wrong.Position = NextPlace;
        wrong.IsSwitchedOn = true;
        return false;
    }

    /// <summary>Another cake like it, without a topping.</summary>
    public void Renew()
    {
        _answerCount = 0;
        foreach (var topping in answerToppings.Concat(wrongToppings.Values.Select(static wrong => wrong.Node)))
            topping.IsSwitchedOn = false;
    }

    protected override void OnCreate() => Renew();
}
