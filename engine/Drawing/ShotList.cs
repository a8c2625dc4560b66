namespace Tovana.Engine;

/// <summary>The shots of a picture, one after the other. They are used again for the next one.</summary>
internal sealed class ShotList
{
    private readonly List<Shot> _shots = [];

    public Shot this[int index] => _shots[index];

    /// <summary>Takes what all cameras for the screen show in this area, and what lies over them; gives the number of shots.</summary>
    public int TakeScreen(List<Camera> cameras, List<Renderer> renderers, Rect area)
    {
        var count = 0;
        foreach (var camera in cameras)
            if (camera.Target is null)
                count = Take(count, camera, area, renderers);
        var overlay = new View(Matrix4x4.CreateScale(area.Height / Screen.Height, -area.Height / Screen.Height, 1)
            * Matrix4x4.CreateTranslation(area.X, area.Y + area.Height, 0));
        At(count).Take(null, overlay, area, renderers);
        return count + 1;
    }

    /// <summary>Adds what a camera shows to so many shots; gives their number then.</summary>
    public int Take(int count, Camera camera, Rect screen, List<Renderer> renderers)
    {
        var area = camera.AreaWithin(screen);
        At(count).Take(camera, camera.ViewTo(area), area, renderers);
        return count + 1;
    }

    /// <summary>Forgets what the first ones show.</summary>
    public void Clear(int count)
    {
        for (var i = 0; i < count; i++)
            _shots[i].Clear();
    }

    private Shot At(int index)
    {
        if (index == _shots.Count)
            _shots.Add(new Shot());
        return _shots[index];
    }
}
