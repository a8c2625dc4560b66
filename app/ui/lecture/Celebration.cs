using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>What falls, flies and sparkles when a lecture is done.</summary>
internal static class Celebration
{
    private const int Order = 30_000;

    private static readonly Dictionary<string, (ParticleSettings Settings, float Height)> s_particles = new()
    {
        ["confetti"] = (Particles.Confetti, 600),
        ["stars"] = (Particles.Stars, 0),
        ["bubbles"] = (Particles.Bubbles, -500),
        ["hearts"] = (Particles.Hearts, -300),
        ["firework"] = (Particles.Firework, -540),
        ["leaves"] = (Particles.Leaves, 600),
        ["sparkle"] = (Particles.Sparkle, 0),
    };

    /// <summary>Begins to celebrate above everything in the scene; destroying the node ends it.</summary>
    public static Node Begin(Node parent, LectureStateCompleteTemp temp)
    {
        var (settings, height) = s_particles[temp.particleType];
        var node = new Node(temp.particleType, parent) { LocalPosition = new(0, height, 0) };
        node.Add<ParticleSystem>(system => (system.Settings, system.SortingLayer, system.SortingOrder) = (settings with { Loops = true }, SortingLayers.Foreground, Order));
        node.Game.PlayEffect(temp.soundType);
        return node;
    }
}
