namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>The same with friends, who are too tall for a ruler: a measuring tape runs up a post.</summary>
public sealed class MM646_Stage2 : MM646_Stage1
{
    protected override async Task Prepare()
    {
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_line_measure);
        // Beyond the last mark, so that the case leaves the numbers free.
        await ruler.RunTo((ruler.Look.Marks + 0.5f) * ruler.Look.Step, 2);
    }
}
