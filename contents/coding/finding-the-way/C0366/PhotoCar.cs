namespace Tovana.Contents.Coding.C0366;

/// <summary>A small car with a camera on its roof.</summary>
internal static class PhotoCar
{
    private const int Order = 30;

    /// <param name="height">Of the car without its camera.</param>
    public static (SkeletonRenderer Car, Node Camera) Add(Node parent, Vector2 at, float height)
    {
        var car = parent.Figure(Vehicles.Get("car"), at, order: Order, height: height);
        return (car, car.Node.Picture(Pictures.Get("camera"), new(0, height * 1.1f), height * 0.55f, order: Order - 1).Node);
    }
}
