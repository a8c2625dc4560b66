namespace Tovana.Engine;

/// <summary>The code that builds a scene, registered as an asset under the scene's key.</summary>
public sealed record SceneSource(string Name, Action<Scene> Build);
