namespace Tovana.Stock;

/// <summary>What all animals do alike. What a kind does in its own way is added before.</summary>
internal sealed class AnimalMoves(SkeletonBuilder figure, Animal animal, IHead head, string[] feet)
{
    /// <summary>Adds a movement unless the animal has one of this name. Lectures wait for them, so none is over at once or endless.</summary>
    public void Add(string name, float length, Action<AnimalActing> act)
    {
        if (figure.Data.FindAnimation(name) is not null)
            return;
        figure.Animation(name, Math.Clamp(length / animal.Pace, 0.6f, 2), move =>
        {
            var acting = new AnimalActing(move, animal, feet);
            act(acting);
            HeadJoint.Settle(move, head);
        });
    }

    public void AddShared()
    {
        Add("idle", 2, static a => a.InOwnTime().Breathe().Blink(0.6f).Tilt((0, 0), (0.3f, 2), (0.75f, -2), (1, 0)));
        Add("idle2", 2, static a => a.InOwnTime().Breathe().Blink(0.45f).LookSide((0, 0), (0.15f, 12), (0.42f, 12), (0.58f, -12), (0.85f, -12), (1, 0)).Tilt((0, 0), (0.2f, -5), (0.42f, -5), (0.6f, 6), (0.85f, 6), (1, 0)));
        Add("talk", 1.4f, static a => a.InOwnTime().Breathe().Blink(0.7f).Speak("talk", "smile", "laugh", "talk", "round", "smile", "talk", "laugh", "smile", "talk").Tilt((0, 0), (0.2f, 5), (0.5f, -4), (0.8f, 4), (1, 0)));
        Add("smile", 1.2f, static a => a.Breathe().Face("happy", "laugh").Tilt((0, 0), (0.3f, 9), (0.7f, 7), (1, 0)));
        Add("correct", 1.1f, static a => a.Face("happy", "laugh").Hop(52).Tilt((0, 0), (0.2f, -5), (0.5f, 7), (0.8f, -3), (1, 0)));
        Add("clear", 1.5f, static a => a.Face("happy", "laugh").Hop(40, 2).Tilt((0, 0), (0.25f, 8), (0.5f, 0), (0.75f, -8), (1, 0)));
        Add("wrong", 1.2f, static a => a.Face("sad", "frown").Hip((0, 0), (0.25f, -7), (0.75f, -6), (1, 0)).Nod((0, 0), (0.25f, -10), (0.8f, -9), (1, 0)).Tilt((0, 0), (0.2f, 7), (0.36f, -7), (0.52f, 6), (0.68f, -5), (1, 0)));
        Add("touch", 0.9f, static a => a.Face("happy", "laugh").Stretch((0, 1), (0.2f, 0.88f), (0.45f, 1.08f), (0.7f, 0.97f), (1, 1)).Hip((0, 0), (0.2f, -10), (0.45f, 5), (0.7f, -2), (1, 0)));
        Add("surprise", 1, static a => a.Face("wide", "round").Hop(34).Tilt((0, 0), (0.3f, -6), (0.7f, -4), (1, 0)));
        Add("curious", 1.5f, static a => a.Breathe().Blink(0.55f).Tilt((0, 0), (0.25f, 14), (0.8f, 12), (1, 0)).LookUp((0, 0), (0.25f, 6), (0.8f, 6), (1, 0)));
        Add("jump", 1, static a => a.Face("wide", "laugh").Hop(120));
        Add("land", 0.7f, static a => a.Hip((0, 0, Ease.OutQuad), (0.25f, -18), (0.6f, 4), (1, 0)).Stretch((0, 1.04f), (0.25f, 0.88f), (0.6f, 1.04f), (1, 1)));
        Add("dance", 1.2f, static a => a.Face("happy", "laugh").Shift((0, -10), (0.5f, 10), (1, -10)).Hip((0, 0), (0.125f, -9), (0.25f, 3), (0.375f, -9), (0.5f, 0), (0.625f, -9), (0.75f, 3), (0.875f, -9), (1, 0)).Tilt((0, 9), (0.5f, -9), (1, 9)));
        Add("appear", 0.8f, static a => a.Face("happy", "laugh").Grow((0, 0.02f, Ease.OutQuad), (0.45f, 1.12f), (0.68f, 0.96f), (0.85f, 1.01f), (1, 1)));
        Add("disappear", 0.7f, static a => a.Face("happy", "smile").Grow((0, 1), (0.3f, 1.08f, Ease.InQuad), (1, 0.02f)));
        Add("turn", 1, static a => a.Hop(24).Spin());
        Add("wink", 1.2f, static a => a.Wink());
        Add("shiver", 1.2f, static a => a.Shiver());
    }
}
