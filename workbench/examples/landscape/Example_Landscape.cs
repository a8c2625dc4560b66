namespace Tovana.SchoolDebug.Examples.Landscape;

/// <summary>Everything that a lecture of this kind has to tell.</summary>
public sealed class Example_Landscape : PlavoOpenWorldStage<PlacedThing>
{
    protected override string Intro => TT473_SoundKey.Intro;

    protected override string[] Prompts { get; } = [TT473_SoundKey.Prompt];
}
