namespace Tovana.Contents.Logic.LD410;

/// <summary>One thing that somebody does to get clean, or dry.</summary>
/// <param name="Movement">What the friend does.</param>
/// <param name="Bone">Where it foams; null for whoever gets dry.</param>
/// <param name="Sound">What is heard meanwhile.</param>
/// <param name="Thing">What it takes into its hand for that, if not what the child has found.</param>
internal sealed record Washing(string Movement, string? Bone, string Sound, Picture? Thing = null);
