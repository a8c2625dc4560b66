namespace Tovana.Contents.Logic.Railways;

/// <summary>Thick clouds from one side of the picture to the other. Behind them one place gives way to the next above it.</summary>
public static class CloudBank
{
    private const int Clouds = 7;
    private const float Apart = 380, Height = 330, Step = 40;

    public static void AddCloudBank(this Node parent, Vector2 middle, int order)
    {
        foreach (var (i, at) in Arrange.Row(Clouds, Apart).Index())
            parent.Picture(Things.Fog(), middle + at + new Vector2(0, i % 2 * Step), Height, order);
    }
}
