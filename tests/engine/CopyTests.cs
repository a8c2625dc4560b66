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
        holder.Pressed.Bind(holder, to => to.Presses++);
        holder.Presses = 3;

        var copy = holder.Copy();
        copy.Pressed.Raise();

        Assert.Equal("basket(Clone)", copy.Node.Name);
        Assert.Same(copy.Node.Children[0], copy.Inside);
        Assert.Same(outside, copy.Outside);
        Assert.Equal([copy.Node.Children[0], outside], copy.All);
        Assert.Equal((5, 0), (copy.SecretAtCreation, copy.AtRunTime));
        Assert.Equal((4, 3), (copy.Presses, holder.Presses));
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

        protected override void OnCreate() => (SecretAtCreation, _atRunTime) = (_secret, 0);
    }
}
