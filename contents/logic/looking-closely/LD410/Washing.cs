namespace Tovana.Contents.Logic.LD410;

/// <summary>How somebody washes.</summary>
/// <param name="Movement">What the friend does.</param>
/// <param name="Bone">Where it foams; null for whoever gets dry.</param>
/// <param name="Sound">What is heard meanwhile.</param>
internal sealed record Washing(string Movement, string? Bone, string Sound);
