/*
 * Turns each JSON text from the observable into points on a layer that lies over the camera's
 * picture. Register leads the texts to Draw, which reads them, scales the landmarks to the layer,
 * lets the interpolator place them and shows one node for each. Layer and nodes are made when
 * first needed and used again after that.
 */
using System.Text.Json;

namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Draws the points of a face over the picture of a camera.</summary>
public sealed class FaceRecognitionDataRenderer : Component, IRecognitionDataReceiver
{
    private const int LeftPupil = 96, RightPupil = 97;
    private const float PointSize = 6;

    private static readonly Vector2 s_topLeft = new(0, 1);

    private readonly List<Node> _points = [];
    private IPointInterpolator _interpolator = new NoInterpolator();
    private UiRect? _layer;
    private bool _isFirstDraw = true;

    /// <summary>What is drawn, by the numbers of the points.</summary>
    public IReadOnlyList<Node> Points => _points;

    /// <summary>What a point looks like; a small square unless the scene says otherwise.</summary>
    public Node? prefabPoint { get; set; }

    /// <summary>Where the camera's picture is; this node's own rectangle unless the scene says otherwise.</summary>
    public UiRect? cameraDisplayRT { get; set; }

    /// <summary>
    /// Read only in OnCreate, so it must be set before then.
    /// </summary>
    public EInterpolatorType interpolatorType { get; set; }

    /// <summary>
    /// Counts until the layer is made, which takes over the rectangle once.
    /// </summary>
    public void SetCameraDisplayRT(UiRect rectTransform) => cameraDisplayRT = rectTransform;

    public void Register(Observable<string?>? dataObservable) => dataObservable?.Subscribe(Draw).AddTo(this);

    protected override void OnCreate()
    {
        cameraDisplayRT ??= Node.Rect;
        if (interpolatorType == EInterpolatorType.Normal)
            _interpolator = new NormalPointInterpolator();
    }

    private void Draw(string? json)
    {
        // Hidden first, so that a text without a face or with fewer points leaves no old ones
        // behind.
        foreach (var point in _points)
            point.IsSwitchedOn = false;
        if (Read(json) is not { faceLandmarks: { } landmarks, imageBounds: { width: > 0, height: > 0 } bounds } || (_layer ??= CreateLayer()) is not { } layer)
            return;
        // Y is turned round, since the image counts downwards: a layer of 800 by 600 and an image
        // of 400 by 300 give (2, -2), and (100, 50) lands at (200, -100).
        var scale = layer.Size / new Vector2(bounds.width, -bounds.height);
        var places = landmarks.ConvertAll(point => new Vector2(point.x, point.y) * scale);
        // A copy, because NormalPointInterpolator keeps the list and writes into it.
        if (_isFirstDraw)
            _interpolator.InitializePoints([.. places]);
        _isFirstDraw = false;
        while (_points.Count < places.Count)
            _points.Add(CreatePoint(layer, _points.Count));
        for (var i = 0; i < places.Count; i++)
        {
            // A node that is gone keeps its index, so the others still match their landmarks.
            if (!_points[i].IsAlive)
                continue;
            _points[i].Rect!.AnchoredPosition = _interpolator.InterpolatePoint(i, places[i]);
            _points[i].IsSwitchedOn = true;
        }
    }

    private UiRect? CreateLayer()
    {
        // Without a display no layer is stored, and the next readable text tries again.
        if (cameraDisplayRT is not { } display)
            return null;
        var layer = new Node("RenderingObject", display.Node.Parent).Add<UiRect>();
        (layer.AnchorMin, layer.AnchorMax, layer.Pivot) = (display.AnchorMin, display.AnchorMax, display.Pivot);
        (layer.SizeDelta, layer.AnchoredPosition) = (display.SizeDelta, display.AnchoredPosition);
        return layer;
    }

    private Node CreatePoint(UiRect layer, int index)
    {
        var point = prefabPoint?.Copy(layer.Node) ?? layer.Panel(Color.White, name: "Point").Place(s_topLeft, size: new(PointSize)).Node;
        point.IsSwitchedOn = false;
        if (index is LeftPupil or RightPupil && point.Get<Image>() is { } image)
            image.Color = Color.Rgb(0xFF0000);
        return point;
    }

    /// <summary>
    /// Null for malformed JSON, which Draw treats like a text without a face.
    /// </summary>
    private static ImageAnalysisFaceData? Read(string? json)
    {
        try
        {
            return Json.Read<ImageAnalysisFaceData>(json ?? "");
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
