/*
 * Copies nodes with their components and compares the copies with their models. The first test
 * uses Holder, whose members cover references, a list, a bound event and private fields. The
 * second goes through the component types of the engine by reflection, so a newly added type or
 * property is tested without a change here.
 */
namespace Tovana.Engine.Tests;

public sealed class CopyTests : GameTests
{
    [Fact]
    public void ACopyPointsIntoItselfAndKeepsItsSettingsAndBoundEvents()
    {
        var outside = new Node("outside");
        var basket = new Node("basket");
        var handle = new Node("handle", basket);
        var holder = basket.Add<Holder>(holder =>
        {
            (holder.Inside, holder.Outside, holder.All) = (handle, outside, [handle, outside]);
            holder.SetSecret(5);
        });
        // The target is handed to the action as an argument instead of being captured by it. So
        // the copied event can call the copy: its count goes from 3 to 4 while the model keeps 3.
        holder.Pressed.Bind(holder, to => to.Presses++);
        holder.Presses = 3;

        var copy = holder.Copy();
        copy.Pressed.Raise();

        Assert.Equal("basket(Clone)", copy.Node.Name);
        Assert.Same(copy.Node.Children[0], copy.Inside);
        Assert.Same(outside, copy.Outside);
        Assert.Equal([copy.Node.Children[0], outside], copy.All);
        // The 5 shows that the private setting was in place before OnCreate ran on the copy, and
        // the 0 that OnCreate did run, since the field starts at 9.
        Assert.Equal((5, 0), (copy.SecretAtCreation, copy.AtRunTime));
        Assert.Equal((4, 3), (copy.Presses, holder.Presses));
    }

    /// <summary>Scenes are full of copied templates: whatever one can set on a component must reach the copy.</summary>
    [Fact]
    public void ACopyHasEverythingThatCanBeSet()
    {
        string[] states = ["ShownLetters", "Position"];
        // Both truth values are here so that one of them differs from whatever a property holds. A
        // property for which no sample fits, or only an equal one, is passed over.
        object[] samples = [true, false, 0.5f, 3, "Object", new Vector2(3, 4), new Vector4(1, 2, 3, 4), Color.Rgb(0x123456), new TextStyle { Size = 20 }];
        var lost = new List<string>();
        foreach (var type in typeof(Component).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract))
            foreach (var property in type.GetProperties().Where(property => property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true } && !states.Contains(property.Name)))
            {
                var component = (Component)Activator.CreateInstance(type)!;
                new Node("template", null, active: false).Attach(component);
                var before = property.GetValue(component);
                if (Array.Find(samples, sample => property.PropertyType.IsInstanceOfType(sample) && !sample.Equals(before)) is not { } value)
                    continue;
                property.SetValue(component, value);
                // The copy is compared with what the model now returns and not with the sample,
                // since a setter may adjust what it is given.
                var copy = component.Node.Copy().Components.First(type.IsInstanceOfType);
                if (!Equals(property.GetValue(component), property.GetValue(copy)))
                    lost.Add($"{type.Name}.{property.Name}");
            }
        Assert.Empty(lost);
    }

    private sealed class Holder : Component
    {
        [Setting]
        private int _secret;
        private int _atRunTime = 9;

        public Node? Inside { get; set; }
        public Node? Outside { get; set; }
        public List<Node> All { get; set; } = [];
        public int Presses { get; set; }
        public SceneEvent Pressed { get; } = new();
        public int SecretAtCreation { get; private set; }
        public int AtRunTime => _atRunTime;

        public void SetSecret(int secret) => _secret = secret;

        /// <summary>
        /// Keeps the secret as it is at this moment, so a value that arrives later would show up as
        /// a wrong SecretAtCreation.
        /// </summary>
        protected override void OnCreate() => (SecretAtCreation, _atRunTime) = (_secret, 0);
    }
}
